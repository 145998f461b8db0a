import type { Market } from '../../../src/core/api/records/common';
import type {
  KeywordCategory,
  PersonalityTestDetail,
  ProfileResource,
} from '../../../src/core/api/records/resource';
import { dislikes, hobbies } from './hobbies';
import { resultDetail, testResults } from './tests';

const list = (text: string) => text.split(',').map((part) => part.trim());

const category = (
  mainCategory: string,
  subCategory: string,
  keywords: string,
): KeywordCategory => ({
  mainCategory,
  subCategory,
  keywords: list(keywords),
});

/** Type, its good partners and its bad ones; every type that is in neither list is "so-so". */
const mbtiPartners: readonly (readonly [type: string, good: string, bad: string])[] = [
  ['isfp', 'ENFJ,ESFJ,ESTJ', 'INFP,ENFP,INFJ'],
  ['isfj', 'ESFP,ESTP', 'INFP,ENFP,INFJ,ENFJ'],
  ['istp', 'ESFJ,ESTJ', 'INFP,ENFP,INFJ,ENFJ'],
  ['istj', 'ESFP,ESTP', 'INFP,ENFP,INFJ,ENFJ'],
  ['infp', 'ENFJ,ENTJ', 'ISFP,ESFP,ISTP,ESTP,ISFJ,ESFJ,ISTJ,ESTJ'],
  ['infj', 'ENFP,ENTP', 'ISFP,ESFP,ISTP,ESTP,ISFJ,ESFJ,ISTJ,ESTJ'],
  ['intp', 'ENTJ,ESTJ', 'ISFP,ESFP,ISTP,ESTP,ISFJ,ESFJ,ISTJ'],
  ['intj', 'ENFP,ENTP', 'ISFP,ESFP,ISTP,ESTP,ISFJ,ESFJ,ISTJ,ESTJ'],
  ['esfp', 'ISFJ,ISTJ', 'INFP,ENFP,INFJ,ENFJ'],
  ['esfj', 'ISFP,ISTP', 'INFP,ENFP,INFJ,ENFJ'],
  ['estp', 'ISFJ,ISTJ', 'INFP,ENFP,INFJ,ENFJ'],
  ['estj', 'INTP,ISFP,ISTP', 'INFP,ENFP,INFJ,ENFJ'],
  ['enfp', 'INFJ,INTJ', 'ISFP,ESFP,ISTP,ESTP,ISFJ,ESFJ,ISTJ,ESTJ'],
  ['enfj', 'INFP,ISFP', 'ESFP,ISTP,ESTP,ISFJ,ESFJ,ISTJ,ESTJ'],
  ['entp', 'INTJ,INFJ', 'ISFP,ESFP,ISTP,ESTP,ISFJ,ESFJ,ISTJ,ESTJ'],
  ['entj', 'INFP,INTP', 'ISFP,ESFP,ISTP,ESTP,ISFJ,ESFJ,ISTJ,ESTJ'],
];

export const mbtiTypes = mbtiPartners.map(([type]) => type);

const mbtiWords: Record<Market, Record<string, readonly [title: string, subtitle: string]>> = {
  KR: {
    isfp: ['호기심 많은 예술가', '온화함,감각적,자유로움'],
    isfj: ['다정한 수호자', '배려심,성실함,세심함'],
    istp: ['조용한 해결사', '침착함,실용적,독립적'],
    istj: ['믿음직한 현실주의자', '책임감,꼼꼼함,원칙적'],
    infp: ['꿈꾸는 중재자', '공감,상상력,진정성'],
    infj: ['깊은 통찰가', '직관,이상,헌신'],
    intp: ['생각하는 탐구자', '논리,호기심,분석'],
    intj: ['치밀한 전략가', '계획,통찰,독립심'],
    esfp: ['빛나는 연예인', '활발함,즉흥적,유쾌함'],
    esfj: ['따뜻한 친선가', '친화력,협동,배려'],
    estp: ['모험을 즐기는 사업가', '대담함,순발력,현실감'],
    estj: ['든든한 관리자', '추진력,체계적,솔직함'],
    enfp: ['자유로운 활동가', '열정,창의,긍정'],
    enfj: ['이끄는 주인공', '카리스마,공감,격려'],
    entp: ['재치 있는 변론가', '재치,도전,발상'],
    entj: ['대담한 통솔자', '결단력,자신감,목표'],
  },
  JP: {
    isfp: ['冒険者', '温和,感覚的,自由'],
    isfj: ['擁護者', '思いやり,誠実,細やか'],
    istp: ['巨匠', '冷静,実用的,自立'],
    istj: ['管理者', '責任感,几帳面,堅実'],
    infp: ['仲介者', '共感,想像力,純粋'],
    infj: ['提唱者', '直感,理想,献身'],
    intp: ['論理学者', '論理,好奇心,分析'],
    intj: ['建築家', '計画,洞察,自立'],
    esfp: ['エンターテイナー', '活発,気まま,陽気'],
    esfj: ['領事', '社交的,協力,気配り'],
    estp: ['起業家', '大胆,瞬発力,現実的'],
    estj: ['幹部', '推進力,体系的,率直'],
    enfp: ['運動家', '情熱,創造,前向き'],
    enfj: ['主人公', 'カリスマ,共感,励まし'],
    entp: ['討論者', '機知,挑戦,発想'],
    entj: ['指揮官', '決断力,自信,目標'],
  },
};

function mbtiDetails(market: Market, testId: number, firstId: number): PersonalityTestDetail[] {
  return mbtiPartners.map(([type, good, bad], index) => {
    const taken = [...good.split(','), ...bad.split(',')];
    const soso = mbtiTypes
      .map((each) => each.toUpperCase())
      .filter((each) => !taken.includes(each));
    const [title = type, subtitle = ''] = mbtiWords[market][type] ?? [];
    return resultDetail({
      id: firstId + index,
      personalityTestId: testId,
      name: `mbti_${type}`,
      title,
      subtitle,
      good,
      bad,
      soso: soso.join(','),
    });
  });
}

const byId = (details: readonly PersonalityTestDetail[]) =>
  Object.fromEntries(details.map((each) => [String(each.id), each]));

/** The hobbies and dislikes that people of the world have must be choosable too. */
const KR: ProfileResource = {
  religion: {
    no_religion: '무교',
    christian: '기독교',
    buddhist: '불교',
    catholic: '천주교',
    won_buddhist: '원불교',
    muslim: '이슬람교',
    hindu: '힌두교',
    jewish: '유대교',
    sikh: '시크교',
    anglican: '성공회',
    eastern_orthodox: '동방정교회',
    folk_religion: '민속 신앙',
    other: '기타',
  },
  interest: [
    category(
      'IT, 게임 및 엔터테인먼트',
      'OTT',
      '넷플릭스 정주행, 예능 몰아보기, 다큐멘터리, 드라마 리뷰',
    ),
    category('IT, 게임 및 엔터테인먼트', '온라인 게임', '롤, 배틀로얄, 리듬 게임, 길드 활동'),
    category('문화 및 예술', '음악', 'LP 수집, 재즈, 힙합, 밴드 공연, 코인 노래방'),
    category('문화 및 예술', '영화', '애니메이션 영화, 고전 영화, 영화제, 심야 영화'),
    category('여행 및 라이프스타일', '여행/기타', hobbies.KR.map((each) => each.keyword).join(',')),
    category('여행 및 라이프스타일', '음식/술', '디저트, 매운 음식, 위스키, 전통주, 비건 요리'),
    category('운동 및 스포츠', '헬스/운동', '헬스, 요가, 수영, 자전거, 크로스핏'),
    category('운동 및 스포츠', '스포츠', '배드민턴, 테니스, 볼링, 골프, 탁구'),
    category('자기개발 및 가치관', '자기개발', '미라클 모닝, 일기 쓰기, 재테크 공부, 자격증'),
  ],
  avoid: [
    category('감각 및 느낌', '음식', '고수, 가지, 번데기, 날음식'),
    category('사람, 환경 및 기타', '사람/성향/행동', dislikes.KR.join(',')),
    category('사람, 환경 및 기타', '환경', '미세먼지, 출근길 지하철, 층간 소음'),
  ],
  datingStyle: {
    desiredRelationship: list('동네 친구, 편안한 대화, 연애, 잘 모르겠어요'),
    dateStyle: list(
      '자주 연락하기, 자주 만나기, 함께 여행, 맛집&카페 투어, 같이 자기계발, 활동적인 데이트, 전시&공연 데이트, 집 데이트, 다정한 스킨십하기, 롱디도 괜찮아요, 친구같은 연애, 함께 시간보내기, 운동 같이하기, 깜짝 선물주기, 배려하는 행동과 말',
    ),
  },
  lifestyle: list(
    '혼자 살아요, 차가 있어요, 집이 있어요, 가족과 지내요, 룸메이트 있어요, 기숙사/숙소 살아요, 주말 예배, 평일 예배, 규칙적인 생활, 새벽형, 아침형, 반려견, 반려묘, 반려동물, 혼자 잘 놀아요, 외출을 좋아해요, 비건, 집돌이/집순이, 높은 경제력, 오전 운동, 저녁 운동, 자유로운 휴가 사용, 스케줄 근무, 자율 출퇴근, 재택 근무, 유연 근무, 워커홀릭, 고액 연봉, 야간 근무, 주말 근무, 워라밸 추구',
  ),
  personalityTestDetail: byId([...mbtiDetails('KR', 8, 265), ...testResults('KR')]),
};

const JP: ProfileResource = {
  interest: [
    category(
      'IT、ゲーム、エンターテインメント',
      'YouTube',
      'ゲーム実況, 料理動画, 旅行ブログ, 大食い',
    ),
    category(
      'IT、ゲーム、エンターテインメント',
      'アニメ／ウェブトゥーン',
      '少年マンガ, ラブコメ, 聖地巡礼, 声優',
    ),
    category('文化および芸術', '音楽', 'カラオケ, J-POP, ジャズ, フェス, レコード'),
    category('文化および芸術', '映画', 'ホラー以外, 名作, 映画祭, レイトショー'),
    category(
      '旅行およびライフスタイル',
      '旅行／その他',
      hobbies.JP.map((each) => each.keyword).join(','),
    ),
    category('旅行およびライフスタイル', '食べ物／お酒', '焼肉, スイーツ, 日本酒, 居酒屋, 激辛'),
    category('自己啓発および価値観', '自己啓発', '朝活, 日記, 資格の勉強, 投資の勉強'),
    category('運動及びスポーツ', 'トレーニング／運動', '筋トレ, 水泳, サイクリング, ピラティス'),
    category('運動及びスポーツ', 'スポーツ', 'バドミントン, テニス, ボウリング, ゴルフ, 卓球'),
  ],
  avoid: [
    category('性格や環境、その他', '性格／言動', dislikes.JP.join(',')),
    category('性格や環境、その他', '環境', '騒音, 花粉, 人混み'),
    category('感覚、嗜好', '食べ物', 'セロリ, レバー, 納豆, 辛すぎる料理'),
  ],
  datingStyle: {
    desiredRelationship: list('地元の友だち, 気楽なおしゃべり, 恋愛, よく分からない'),
    dateStyle: list(
      '頻繁に連絡する, 頻繁に会う, 一緒に旅行, グルメ&カフェ巡り, 一緒に自己啓発, アクティブデート, 展示&公演デート, おうちデート, 優しいスキンシップ, 遠距離恋愛でもOK, 友達みたいな恋愛, 一緒に過ごす時間, 一緒に運動すること, サプライズプレゼント, 思いやりある行動と言葉',
    ),
  },
  lifestyle: list(
    '一人暮らし, 車あり, マイホームあり, 家族と同居, ルームメイトと同居, 寮暮らし, 規則正しい生活, 朝型人間, 犬がいる, 猫がいる, ペットがいる, 一人遊び得意, お出かけ好き, ヴィーガン, インドア派, 経済力高め, 朝トレ派, 夜トレ派, 自由に休みが取れる, シフト勤務, フレックス出勤, 在宅ワーク, 柔軟な働き方, ワーカホリック, 高収入, 夜勤あり, 週末勤務あり, ワークライフバランス重視',
  ),
  location: {
    東京: list(
      '千代田区, 中央区, 港区, 新宿区, 文京区, 台東区, 墨田区, 江東区, 品川区, 目黒区, 大田区, 世田谷区, 渋谷区, 中野区, 杉並区, 豊島区, 北区, 荒川区, 板橋区, 練馬区, 足立区, 葛飾区, 江戸川区',
    ),
    北海道: list('札幌市, 函館市, 小樽市, 旭川市'),
    大阪: list('大阪市, 堺市, 豊中市, 吹田市, 高槻市, 枚方市, 東大阪市'),
    京都: list('京都市, 宇治市, 亀岡市'),
    宮城: list('仙台市, 石巻市, 名取市'),
    埼玉: list('さいたま市, 川越市, 川口市, 所沢市, 越谷市'),
    千葉: list('千葉市, 船橋市, 松戸市, 柏市, 市川市, 浦安市'),
    神奈川: list('横浜市, 川崎市, 相模原市, 藤沢市, 鎌倉市, 横須賀市'),
    兵庫: list('神戸市, 姫路市, 西宮市, 尼崎市'),
    愛知: list('名古屋市, 豊田市, 岡崎市, 一宮市'),
    福岡: list('福岡市, 北九州市, 久留米市'),
    沖縄: list('那覇市, 沖縄市, うるま市'),
  },
  personalityTestDetail: byId([...mbtiDetails('JP', 1, 1), ...testResults('JP')]),
  mbti: Object.fromEntries(
    mbtiTypes.map((type) => [type, `${mbtiWords.JP[type]?.[0] ?? ''}(${type.toUpperCase()})`]),
  ),
};

export const profileResources: Record<Market, ProfileResource> = { KR, JP };
