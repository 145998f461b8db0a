import type { Market } from '../../../src/core/api/records/common';
import type { PersonalityTestDetail } from '../../../src/core/api/records/resource';

const createdAt = '2025-06-11 06:18:56';

export const resultDetail = (
  detail: Pick<PersonalityTestDetail, 'id' | 'personalityTestId' | 'name' | 'title'> &
    Partial<PersonalityTestDetail>,
): PersonalityTestDetail => ({
  subtitle: '',
  backgroundColorCode: '',
  fontColorCode: '',
  imagePath: '',
  linkSelf: '',
  linkTarget: '',
  createdAt,
  updatedAt: createdAt,
  ...detail,
});

interface Result {
  /** What stands behind the test's name. */
  name: string;
  code: string;
  best: string;
  title: Record<Market, string>;
  subtitle?: Record<Market, string>;
}

interface Test {
  category: string;
  testId: Record<Market, number>;
  firstId: Record<Market, number>;
  results: readonly Result[];
}

const result = (name: string, code: string, best: string, KR: string, JP: string): Result => ({
  name,
  code,
  best,
  title: { KR, JP },
});

const swap = (letter: string) => ({ L: 'F', F: 'L', R: 'P', P: 'R' })[letter] ?? letter;

const loveTitles: Record<string, readonly [KR: string, JP: string]> = {
  LCRO: ['다정한 안내자', 'やさしい案内人'],
  LCRE: ['따뜻한 현실 연애가', 'あたたかい現実派'],
  LCPO: ['설레는 기획자', 'ときめきプランナー'],
  LCPE: ['뜨거운 직진파', '情熱のストレート派'],
  LARO: ['여유로운 리더', '余裕のあるリーダー'],
  LARE: ['믿음직한 동반자', '頼れるパートナー'],
  LAPO: ['자유로운 모험가', '自由な冒険家'],
  LAPE: ['직진하는 로맨티스트', 'まっすぐロマンチスト'],
  FCRO: ['느긋한 단짝', 'のんびり相棒'],
  FCRE: ['포근한 집순이 연애가', 'ほっこりインドア派'],
  FCPO: ['호기심 많은 낭만가', '好奇心ロマン派'],
  FCPE: ['감성 가득 애정파', '感性あふれる甘えん坊'],
  FARO: ['조용한 응원가', '静かな応援団'],
  FARE: ['담백한 의리파', 'さっぱり義理堅い派'],
  FAPO: ['즉흥 여행가', '気まぐれトラベラー'],
  FAPE: ['은근한 불꽃', '秘めた炎'],
};

const tokiLooks: readonly (readonly [code: string, KR: string, JP: string])[] = [
  ['A', '눈빛에', '視線に'],
  ['B', '목소리에', '声に'],
  ['C', '손끝에', '指先に'],
  ['D', '향기에', '香りに'],
  ['E', '웃음에', '笑顔に'],
];
const tokiHearts: readonly (readonly [code: string, KR: string, JP: string])[] = [
  ['a', '첫눈에 반하는 타입', 'ひと目で恋するタイプ'],
  ['b', '천천히 스며드는 타입', 'ゆっくり惹かれるタイプ'],
  ['c', '장난치다 설레는 타입', 'ふざけ合ってときめくタイプ'],
  ['d', '밤새 생각하는 타입', '一晩中考えてしまうタイプ'],
  ['e', '티가 다 나는 타입', 'すぐ顔に出るタイプ'],
];

const tests: readonly Test[] = [
  {
    category: 'love',
    testId: { KR: 15, JP: 35 },
    firstId: { KR: 600, JP: 49 },
    results: Object.entries(loveTitles).map(([code, [KR, JP]]) => {
      const [role = '', contact = '', rhythm = '', style = ''] = code;
      return result(code, code, swap(role) + contact + swap(rhythm) + style, KR, JP);
    }),
  },
  {
    category: 'fetish',
    testId: { KR: 14, JP: 34 },
    firstId: { KR: 511, JP: 65 },
    results: [
      result('a', 'a', 'a', '목소리에 약한 타입', '声に弱いタイプ'),
      result('b', 'b', 'b', '손이 예쁜 사람파', '手がきれいな人派'),
      result('c', 'c', 'c', '향기를 기억하는 타입', '香りを覚えているタイプ'),
      result('d', 'd', 'd', '셔츠 소매에 설레는 타입', '袖まくりにときめくタイプ'),
      result('e', 'e', 'e', '눈맞춤에 녹는 타입', '目が合うと溶けるタイプ'),
      result('f', 'f', 'f', '뒷모습에 반하는 타입', '後ろ姿に惚れるタイプ'),
    ],
  },
  {
    category: 'bdsm',
    testId: { KR: 100, JP: 36 },
    firstId: { KR: 122, JP: 71 },
    results: [
      result('switch', 'A', 'B', '변신의 귀재', '変幻自在タイプ'),
      result('vanilla', 'B', 'A', '순한맛 바닐라', 'やさしいバニラ'),
      result('hunter', 'C', 'L', '노련한 사냥꾼', '熟練のハンター'),
      result('mara', 'D', 'M', '매운맛 마라', '刺激のマーラー'),
      result('dealer', 'E', 'K', '밀당의 딜러', '駆け引きディーラー'),
      result('cowboy', 'F', 'J', '거침없는 카우보이', '大胆カウボーイ'),
      result('boss', 'G', 'N', '믿음직한 보스', '頼れるボス'),
      result('master', 'H', 'P', '여유로운 마스터', '余裕のマスター'),
      result('pro', 'I', 'O', '능숙한 프로', '手慣れたプロ'),
      result('bunny', 'J', 'F', '장난꾸러기 토끼', 'いたずらうさぎ'),
      result('tanker', 'K', 'E', '든든한 탱커', 'タフなタンク'),
      result('crispy', 'L', 'C', '겉바속촉', '外カリ中ふわ'),
      result('applehip', 'M', 'D', '상큼한 사과', 'さわやかりんご'),
      result('supporter', 'N', 'G', '헌신하는 서포터', '尽くすサポーター'),
      result('shy', 'O', 'I', '수줍은 새싹', '恥ずかしがりの若葉'),
      result('holic', 'P', 'H', '몰입하는 홀릭', '夢中なホリック'),
    ],
  },
  {
    category: 'hormone',
    testId: { KR: 13, JP: 37 },
    firstId: { KR: 405, JP: 200 },
    results: [
      result('fa', 'fa', 'md', '테토 표범', 'テト豹'),
      result('fb', 'fb', 'mc', '테토 고양이', 'テト猫'),
      result('fc', 'fc', 'mb', '에겐 토끼', 'エゲンうさぎ'),
      result('fd', 'fd', 'ma', '에겐 사슴', 'エゲン鹿'),
      result('ma', 'ma', 'fd', '테토 늑대', 'テト狼'),
      result('mb', 'mb', 'fc', '테토 곰', 'テト熊'),
      result('mc', 'mc', 'fb', '에겐 강아지', 'エゲン子犬'),
      result('md', 'md', 'fa', '에겐 수달', 'エゲンかわうそ'),
    ].map((each, index) => ({
      ...each,
      subtitle: {
        KR: ['거침없는', '당당한', '다정한', '섬세한'][index % 4] ?? '',
        JP: ['まっすぐな', '堂々とした', 'やさしい', '繊細な'][index % 4] ?? '',
      },
    })),
  },
  {
    category: 'yasu',
    testId: { KR: 67, JP: 38 },
    firstId: { KR: 74, JP: 210 },
    results: [
      result('fpfp', 'A', 'N', '낮엔 햇살 밤엔 별빛', '昼は陽だまり夜は星'),
      result('fjfp', 'B', 'M', '낮엔 모범생 밤엔 시인', '昼は優等生夜は詩人'),
      result('tpfp', 'C', 'P', '낮엔 시크 밤엔 애교', '昼はクール夜は甘え上手'),
      result('tjfp', 'D', 'O', '낮엔 팀장 밤엔 강아지', '昼は隊長夜は子犬'),
      result('fpfj', 'E', 'K', '낮엔 자유 밤엔 계획', '昼は自由夜は計画派'),
      result('fjfj', 'F', 'L', '낮에도 밤에도 다정', '昼も夜もやさしい人'),
      result('tpfj', 'G', 'J', '낮엔 무심 밤엔 세심', '昼はそっけなく夜はこまやか'),
      result('tjfj', 'H', 'I', '낮엔 냉정 밤엔 온정', '昼は冷静夜はあたたか'),
      result('fptp', 'I', 'H', '낮엔 순수 밤엔 도발', '昼は素直夜は小悪魔'),
      result('fjtp', 'J', 'G', '낮엔 단정 밤엔 반전', '昼はきちんと夜は意外'),
      result('tjtp', 'K', 'E', '낮엔 완벽 밤엔 자유', '昼は完璧夜は気まま'),
      result('tptp', 'L', 'F', '낮에도 밤에도 자유인', '昼も夜も自由人'),
      result('tptj', 'M', 'B', '낮엔 느긋 밤엔 카리스마', '昼はのんびり夜はカリスマ'),
      result('tjtj', 'N', 'A', '낮에도 밤에도 리더', '昼も夜もリーダー'),
      result('fptj', 'O', 'D', '낮엔 천사 밤엔 대장', '昼は天使夜は隊長'),
      result('fjtj', 'P', 'C', '낮엔 배려 밤엔 직진', '昼は気配り夜はまっすぐ'),
    ],
  },
  {
    category: 'jealousy',
    testId: { KR: 166, JP: 39 },
    firstId: { KR: 258, JP: 230 },
    results: [
      result('level7', 'A', 'A', '질투가 뭐예요?', '嫉妬って何？'),
      result('level6', 'B', 'B', '잔잔한 호수', '静かな湖'),
      result('level5', 'C', 'C', '쿨한 척 전문가', 'クールなふりの達人'),
      result('level4', 'D', 'D', '적당한 질투쟁이', 'ほどよいやきもち焼き'),
      result('level3', 'E', 'E', '은근한 질투쟁이', 'ひそかなやきもち焼き'),
      result('level2', 'F', 'F', '활활 타는 화산', '燃える火山'),
      result('level1', 'G', 'G', '질투의 화신', '嫉妬の化身'),
    ],
  },
  {
    category: 'avoid',
    testId: { KR: 167, JP: 40 },
    firstId: { KR: 700, JP: 240 },
    results: [
      result('a', 'a', 'a', '흔들리지 않는 안정형', '揺るがない安定型'),
      result('b', 'b', 'a', '걱정 많은 안정형', '心配性の安定型'),
      result('c', 'c', 'a', '확인이 필요한 불안형', '確かめたい不安型'),
      result('d', 'd', 'a', '혼자도 좋은 안정형', 'ひとりも好きな安定型'),
      result('e', 'e', 'a', '거리가 필요한 회피형', '距離がほしい回避型'),
      result('f', 'f', 'a', '다가가면 멀어지는 혼란형', '近づくと離れる混乱型'),
    ],
  },
  {
    category: 'toki',
    testId: { KR: 168, JP: 41 },
    firstId: { KR: 710, JP: 250 },
    results: tokiLooks.flatMap(([look, lookKR, lookJP]) =>
      tokiHearts.map(([heart, heartKR, heartJP]) =>
        result(
          `${look}_${heart}`.toLowerCase(),
          `${look}_${heart}`,
          `${look}_${heart}`,
          `${lookKR} ${heartKR}`,
          lookJP + heartJP,
        ),
      ),
    ),
  },
];

/** Every result of the app's own tests; profiles refer to them by id, the app finds them by code. */
export const testResults = (market: Market): PersonalityTestDetail[] =>
  tests.flatMap(({ category, testId, firstId, results }) =>
    results.map(({ name, code, best, title, subtitle }, index) =>
      resultDetail({
        id: firstId[market] + index,
        personalityTestId: testId[market],
        name: `${category}_${name}`,
        title: title[market],
        subtitle: subtitle?.[market] ?? '',
        syncType: code,
        bestSyncType: best,
        good: results.find((each) => each.code === best)?.title[market] ?? '',
        soso: '',
        bad: '',
      }),
    ),
  );
