import type { Market } from '../../../src/core/api/records/common';

type Text = Record<Market, string>;

interface Category<Item> {
  type: string;
  name: Text;
  items: readonly Item[];
}

interface Choice {
  question: Text;
  options: Record<Market, readonly string[]>;
}

const text = (KR: string, JP: string): Text => ({ KR, JP });
const list = (options: string) => options.split('|').map((option) => option.trim());
const choice = (KR: string, JP: string, optionsKR: string, optionsJP: string): Choice => ({
  question: text(KR, JP),
  options: { KR: list(optionsKR), JP: list(optionsJP) },
});

/** Open questions, answered in one's own words on the profile. */
export const prompts: readonly Category<Text>[] = [
  {
    type: 'hot',
    name: text('인기 질문', '人気の質問'),
    items: [
      text('요즘 나를 가장 웃게 하는 것은?', '最近いちばん笑ったことは？'),
      text('처음 만나면 꼭 물어보고 싶은 것은?', '初対面で必ず聞きたいことは？'),
      text('나를 한 단어로 표현한다면?', '自分をひとことで表すと？'),
      text(
        '주말에 연락하면 나는 보통 무엇을 하고 있을까요?',
        '週末に連絡したら、たいてい何をしている？',
      ),
    ],
  },
  {
    type: 'dating',
    name: text('연애', '恋愛'),
    items: [
      text('가장 설레는 순간은?', 'いちばんときめく瞬間は？'),
      text('첫 데이트로 가고 싶은 곳은?', '初デートで行きたい場所は？'),
      text('연애할 때 꼭 지키고 싶은 것은?', '付き合う時に大切にしたいことは？'),
      text('사랑받는다고 느낄 때는?', '愛されていると感じるのはどんな時？'),
    ],
  },
  {
    type: 'talking',
    name: text('대화', '会話'),
    items: [
      text('밤새 이야기할 수 있는 주제는?', '一晩中話せるテーマは？'),
      text('연락은 어느 정도가 편한가요?', '連絡はどのくらいが心地いい？'),
      text('나와 친해지는 가장 빠른 방법은?', '私と仲良くなるいちばんの近道は？'),
      text('최근에 들은 가장 기분 좋은 말은?', '最近言われてうれしかった言葉は？'),
    ],
  },
  {
    type: 'hobby',
    name: text('취미', '趣味'),
    items: [
      text('요즘 반복해서 듣는 노래는?', '最近くり返し聴いている曲は？'),
      text('인생 영화를 하나만 고른다면?', '人生の一本を選ぶなら？'),
      text('같이 배워 보고 싶은 것은?', '一緒に習ってみたいことは？'),
      text('혼자만 알고 싶은 맛집의 메뉴는?', '本当は教えたくないお店の一品は？'),
    ],
  },
];

/** Questions whose answers are compared between two people. */
export const syncQuestions: readonly Category<Choice>[] = [
  {
    type: 'touch',
    name: text('스킨십 성향', 'スキンシップタイプ'),
    items: [
      choice(
        '길에서 손잡는 것은?',
        '外で手をつなぐのは？',
        '언제나 좋아요|상황 봐서|조금 쑥스러워요',
        'いつでも好き|場合による|少し恥ずかしい',
      ),
      choice(
        '오랜만에 만났을 때 첫인사는?',
        '久しぶりに会った時のあいさつは？',
        '꼭 안아 주기|손 흔들기|웃어 주기',
        'ぎゅっとハグ|手を振る|笑いかける',
      ),
      choice(
        '영화관에서 나는?',
        '映画館での私は？',
        '어깨에 기대기|손만 잡기|영화에 집중',
        '肩にもたれる|手だけつなぐ|映画に集中',
      ),
      choice(
        '친구들 앞에서 애정 표현은?',
        '友だちの前での愛情表現は？',
        '자연스럽게|살짝만|둘이 있을 때만',
        '自然にする|少しだけ|二人の時だけ',
      ),
      choice(
        '자기 전 인사는?',
        '寝る前のあいさつは？',
        '영상 통화|전화|메시지 한 줄',
        'ビデオ通話|電話|メッセージをひと言',
      ),
    ],
  },
  {
    type: 'alcohol',
    name: text('음주 성향', 'お酒タイプ'),
    items: [
      choice(
        '술자리에서 나는?',
        '飲み会での私は？',
        '끝까지 남기|적당히 마시고 귀가|안주 담당',
        '最後まで残る|ほどほどで帰る|おつまみ担当',
      ),
      choice(
        '데이트 중 술은?',
        'デートでのお酒は？',
        '한잔하면 좋아요|가끔만|없어도 좋아요',
        '一杯あるとうれしい|たまに|なくてもいい',
      ),
      choice(
        '취하면 나는?',
        '酔うと私は？',
        '말이 많아져요|졸려요|똑같아요',
        'よくしゃべる|眠くなる|変わらない',
      ),
    ],
  },
  {
    type: 'dating',
    name: text('데이트 성향', 'デートタイプ'),
    items: [
      choice(
        '데이트 계획은?',
        'デートの計画は？',
        '미리 짜기|큰 틀만|그날 기분대로',
        '前もって決める|大まかに|その日の気分で',
      ),
      choice(
        '일주일에 몇 번 만나고 싶나요?',
        '週に何回会いたい？',
        '세 번 이상|한두 번|각자 시간도 소중해요',
        '三回以上|一、二回|自分の時間も大切',
      ),
      choice(
        '기념일은?',
        '記念日は？',
        '꼭 챙겨요|가볍게 축하|말 한마디면 충분해요',
        '必ず祝う|軽くお祝い|ひとことで十分',
      ),
      choice(
        '비 오는 날 데이트는?',
        '雨の日のデートは？',
        '집에서 영화|카페에서 수다|우산 쓰고 산책',
        '家で映画|カフェでおしゃべり|傘をさして散歩',
      ),
      choice(
        '다투고 나면?',
        'けんかのあとは？',
        '바로 이야기하기|잠시 생각하고 이야기|맛있는 것 먹으며 풀기',
        'すぐに話す|少し考えてから話す|おいしいものを食べて仲直り',
      ),
    ],
  },
  {
    type: 'money',
    name: text('소비 성향', '消費タイプ'),
    items: [
      choice(
        '데이트 비용은?',
        'デート代は？',
        '번갈아 내기|반반|데이트 통장',
        '交代で払う|割り勘|二人の共同財布',
      ),
      choice(
        '월급날 나는?',
        '給料日の私は？',
        '저축부터|맛있는 것부터|장바구니부터',
        'まず貯金|まずごちそう|まずネットで買い物',
      ),
      choice(
        '여행에서 아끼지 않는 것은?',
        '旅行で惜しまないのは？',
        '숙소|음식|경험',
        '宿|食事|体験',
      ),
      choice(
        '선물은?',
        'プレゼントは？',
        '필요한 것|깜짝 선물|직접 만든 것',
        '必要なもの|サプライズ|手作り',
      ),
    ],
  },
];

/** Either-or questions between the rating cards; each answer also reads as a trait on a profile. */
export const traits: readonly Choice[] = [
  choice(
    '휴일 아침에는?',
    '休日の朝は？',
    '일찍 일어나 산책|늦잠이 최고',
    '早起きして散歩|寝坊が最高',
  ),
  choice(
    '여행 짐은?',
    '旅行の荷物は？',
    '일주일 전부터 준비|출발 직전에 싸기',
    '一週間前から準備|出発直前に用意',
  ),
  choice(
    '답장은?',
    '返信は？',
    '바로바로 답장|한가할 때 정성껏',
    'すぐに返信|落ち着いてから丁寧に',
  ),
  choice(
    '새로운 식당에서는?',
    '初めてのお店では？',
    '대표 메뉴 주문|남들이 안 먹는 메뉴',
    '看板メニュー|人が頼まないメニュー',
  ),
  choice('낮과 밤 중에는?', '昼と夜なら？', '햇살 좋은 낮|조용한 밤', '陽だまりの昼|静かな夜'),
  choice(
    '바다와 산 중에는?',
    '海と山なら？',
    '파도 소리 듣는 바다|바람 부는 산',
    '波の音がする海|風の通る山',
  ),
  choice(
    '고민이 생기면?',
    '悩みができたら？',
    '이야기하며 풀기|혼자 정리하기',
    '話して解決|ひとりで整理',
  ),
  choice(
    '영화를 고를 때는?',
    '映画を選ぶなら？',
    '펑펑 우는 영화|신나게 웃는 영화',
    '思いきり泣ける映画|思いきり笑える映画',
  ),
  choice('추운 날에는?', '寒い日は？', '따뜻한 국물|이불 속 귤', 'あたたかいスープ|こたつでみかん'),
  choice(
    '친구들 사이에서 나는?',
    '友だちの中での私は？',
    '약속 잡는 사람|불러 주면 나가는 사람',
    '予定を立てる人|誘われたら行く人',
  ),
];

const everywhere: readonly Market[] = ['KR', 'JP'];
const onlyKorea: readonly Market[] = ['KR'];

/** The app's own tests, as the test list names them. Some of them ask in Korean only. */
export const testCategories: readonly { type: string; name: Text; markets: readonly Market[] }[] = [
  { type: 'toki', name: text('두근두근 페치', 'ときめきフェチ'), markets: everywhere },
  { type: 'avoid', name: text('안정회피 성향', 'メンヘラタイプ'), markets: everywhere },
  { type: 'love', name: text('러브 성향', 'ラブタイプ'), markets: everywhere },
  { type: 'fetish', name: text('은밀한 성향', 'ひそかなタイプ'), markets: everywhere },
  { type: 'hormone', name: text('에겐테토 성향', 'エゲンテトタイプ'), markets: onlyKorea },
  { type: 'mbti', name: text('MBTI', 'MBTI'), markets: everywhere },
  { type: 'bdsm', name: text('19금 성향', 'R18タイプ'), markets: everywhere },
  { type: 'jealousy', name: text('질투 성향', '嫉妬タイプ'), markets: onlyKorea },
  { type: 'yasu', name: text('낮밤 성향', '昼夜タイプ'), markets: onlyKorea },
];
