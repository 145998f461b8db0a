import { nameThePartner, type PersonalityTest, type TestResult } from './types';

type Words = readonly [title: string, description: string];

const result = (name: string, code: string, best: string, ko: Words, ja: Words): TestResult => ({
  name,
  code,
  best,
  ko: { title: ko[0], description: ko[1] },
  ja: { title: ja[0], description: ja[1] },
});

export const fetishTest: PersonalityTest = {
  category: 'fetish',
  shippedIn: ['ko', 'ja'],
  ids: { ko: { test: 14, firstResult: 511 }, ja: { test: 35, firstResult: 65 } },
  results: [
    result(
      'a',
      'a',
      'a',
      [
        '목소리에 약한 타입',
        '얼굴보다 전화 통화에서 먼저 반해요. 잠들기 전 들은 한마디를 다음 날까지 돌려 듣는 사람이에요.',
      ],
      [
        '声に弱いタイプ',
        '顔より先に、電話の声に恋をします。寝る前に聞いたひと言を、次の日まで思い返す人です。',
      ],
    ),
    result(
      'b',
      'b',
      'b',
      [
        '손이 예쁜 사람파',
        '컵을 쥔 손, 단추를 잠그는 손에 자꾸 눈이 가요. 손을 잡는 순간 마음도 같이 잡혀요.',
      ],
      [
        '手がきれいな人派',
        'カップを持つ手、ボタンを留める手に、つい目がいきます。手をつないだ瞬間、心もつかまります。',
      ],
    ),
    result(
      'c',
      'c',
      'c',
      [
        '향기를 기억하는 타입',
        '이름은 잊어도 향기는 못 잊어요. 빌려 입은 겉옷에 남은 향이 가장 긴 편지가 돼요.',
      ],
      [
        '香りを覚えているタイプ',
        '名前は忘れても、香りは忘れません。借りた上着に残る香りが、いちばん長い手紙になります。',
      ],
    ),
    result(
      'd',
      'd',
      'd',
      [
        '셔츠 소매에 설레는 타입',
        '소매를 걷어 올리는 그 몇 초를 놓치지 않아요. 무심한 동작일수록 심장이 크게 반응해요.',
      ],
      [
        '袖まくりにときめくタイプ',
        '袖をまくる数秒を見逃しません。何気ないしぐさほど、心臓が大きく反応します。',
      ],
    ),
    result(
      'e',
      'e',
      'e',
      [
        '눈맞춤에 녹는 타입',
        '3초 이상 눈을 마주치면 할 말을 잊어요. 먼저 눈을 피했다면, 그건 좋아한다는 뜻이에요.',
      ],
      [
        '目が合うと溶けるタイプ',
        '3秒以上目が合うと、言いたいことを忘れます。先に目をそらしたら、それは好きのしるしです。',
      ],
    ),
    result(
      'f',
      'f',
      'f',
      [
        '뒷모습에 반하는 타입',
        '앞서 걷는 어깨와 목선에 마음이 기울어요. 돌아보며 웃어 주면 그날 밤은 잠을 못 자요.',
      ],
      [
        '後ろ姿に惚れるタイプ',
        '前を歩く肩や首すじに、ぐっときます。振り返って笑ってくれたら、その夜は眠れません。',
      ],
    ),
  ],
  getChemistry: (result, _, language) => ({ good: result[language].title, soso: '', bad: '' }),
};

export const avoidTest: PersonalityTest = {
  category: 'avoid',
  shippedIn: [],
  ids: { ko: { test: 167, firstResult: 700 }, ja: { test: 40, firstResult: 240 } },
  results: [
    result(
      'a',
      'a',
      'a',
      [
        '흔들리지 않는 안정형',
        '답장이 늦어도 바쁜가 보다 하고 웃어요. 함께일 때도 혼자일 때도 편안해서, 곁에 있는 사람까지 안심시켜요.',
      ],
      [
        '揺るがない安定型',
        '返信が遅くても「忙しいのかな」と笑えます。ふたりでもひとりでも落ち着いていて、まわりまで安心させます。',
      ],
    ),
    result(
      'b',
      'b',
      'a',
      [
        '걱정 많은 안정형',
        '기본은 든든한데 가끔 혼자 상상이 앞서가요. “무슨 일 있어?”라고 물어볼 용기가 있으니 금방 제자리로 돌아와요.',
      ],
      [
        '心配性の安定型',
        '基本は安定、でもたまに想像が先走ります。「何かあった？」と聞ける勇気があるので、すぐ元に戻れます。',
      ],
    ),
    result(
      'c',
      'c',
      'a',
      [
        '확인이 필요한 불안형',
        '좋아할수록 자꾸 확인하고 싶어져요. 마음이 크다는 뜻이에요. 매일 같은 시간의 짧은 인사가 큰 약이 돼요.',
      ],
      [
        '確かめたい不安型',
        '好きになるほど、確かめたくなります。それだけ気持ちが大きい証拠。毎日の短いあいさつが、いちばんの薬です。',
      ],
    ),
    result(
      'd',
      'd',
      'a',
      [
        '혼자도 좋은 안정형',
        '사랑하지만 내 시간도 소중해요. 각자 책을 읽다가 눈이 마주치면 웃는, 그런 거리가 가장 좋아요.',
      ],
      [
        'ひとりも好きな安定型',
        '好きだけど、自分の時間も大切。それぞれ本を読んでいて、目が合えば笑う。そんな距離がいちばんです。',
      ],
    ),
    result(
      'e',
      'e',
      'a',
      [
        '거리가 필요한 회피형',
        '가까워지면 한 걸음 물러나고 싶어져요. 싫어서가 아니라 숨을 고르는 중이에요. 기다려 주면 꼭 돌아와요.',
      ],
      [
        '距離がほしい回避型',
        '近づくと、一歩下がりたくなります。嫌いなのではなく、息を整えているだけ。待ってもらえれば、必ず戻ってきます。',
      ],
    ),
    result(
      'f',
      'f',
      'a',
      [
        '다가가면 멀어지는 혼란형',
        '안기고 싶다가도 도망치고 싶어져요. 스스로도 헷갈리는 마음을 있는 그대로 말해 보세요. 알아주는 사람은 분명 있어요.',
      ],
      [
        '近づくと離れる混乱型',
        '甘えたいのに、逃げたくもなります。自分でもわからない気持ちを、そのまま話してみて。わかってくれる人はきっといます。',
      ],
    ),
  ],
  getChemistry: nameThePartner,
};

export const jealousyTest: PersonalityTest = {
  category: 'jealousy',
  shippedIn: ['ko'],
  ids: { ko: { test: 166, firstResult: 258 }, ja: { test: 39, firstResult: 230 } },
  results: [
    result(
      'level7',
      'A',
      'A',
      [
        '질투가 뭐예요?',
        '애인이 인기가 많으면 오히려 뿌듯해요. 믿음이 단단해서 질투가 들어올 틈이 없어요.',
      ],
      [
        '嫉妬って何？',
        '恋人がモテると、むしろ誇らしくなります。信頼が厚くて、嫉妬の入るすきがありません。',
      ],
    ),
    result(
      'level6',
      'B',
      'B',
      [
        '잔잔한 호수',
        '가끔 작은 물결이 일지만 5분이면 가라앉아요. 궁금한 건 담아 두지 않고 바로 물어봐요.',
      ],
      [
        '静かな湖',
        'たまに小さな波が立っても、5分でおさまります。気になることはため込まず、すぐ聞けます。',
      ],
    ),
    result(
      'level5',
      'C',
      'C',
      [
        '쿨한 척 전문가',
        '“재밌게 놀다 와”라고 보내고 휴대폰을 세 번 더 확인해요. 그 정도는 귀여운 비밀이에요.',
      ],
      [
        'クールなふりの達人',
        '「楽しんできてね」と送ったあと、スマホを3回確認します。それくらいは、かわいい秘密です。',
      ],
    ),
    result(
      'level4',
      'D',
      'D',
      [
        '적당한 질투쟁이',
        '서운하면 서운하다고 말해요. 관계에 살짝 뿌리는 후추처럼, 딱 기분 좋을 만큼이에요.',
      ],
      [
        'ほどよいやきもち焼き',
        'さびしいときは、さびしいと言えます。ひとふりのこしょうのように、ちょうどいい加減です。',
      ],
    ),
    result(
      'level3',
      'E',
      'E',
      [
        '은근한 질투쟁이',
        '말은 안 하는데 대답이 짧아져요. “혹시 질투해?”라고 물으면 아니라고 하지만 이미 티가 나요.',
      ],
      [
        'ひそかなやきもち焼き',
        '何も言わないのに、返事が短くなります。「もしかして嫉妬？」と聞くと否定しますが、もうばれています。',
      ],
    ),
    result(
      'level2',
      'F',
      'F',
      [
        '활활 타는 화산',
        '모르는 이름 하나에도 마음이 끓어올라요. 뜨거운 만큼 사랑도 커요. 화내기 전에 깊게 숨을 한 번 쉬어 봐요.',
      ],
      [
        '燃える火山',
        '知らない名前ひとつで、心が煮えたちます。熱いぶん、愛も大きめ。怒る前に、深呼吸をひとつ。',
      ],
    ),
    result(
      'level1',
      'G',
      'G',
      [
        '질투의 화신',
        '애인의 이어폰에도 질투할 수 있어요. 그 에너지를 칭찬으로 바꾸면 세상에서 가장 다정한 연인이 돼요.',
      ],
      [
        '嫉妬の化身',
        '恋人のイヤホンにさえ嫉妬できます。そのエネルギーをほめ言葉に変えれば、世界一やさしい恋人です。',
      ],
    ),
  ],
  koreanLook: { backgroundColorCode: '#000000', fontColorCode: '#FFFFFF' },
};

/** Results of an earlier form of the jealousy test, which some profiles still name. */
export const leafTest: PersonalityTest = {
  category: 'leaf',
  shippedIn: ['ko'],
  ids: { ko: { test: 166, firstResult: 211 } },
  results: [
    '바람 없는 날의 잎',
    '살랑이는 잎',
    '햇살 쬐는 잎',
    '흔들리는 잎',
    '바람을 타는 잎',
    '파르르 떠는 잎',
    '폭풍 속의 잎',
  ].map((title, index) => ({ name: `lv${index + 1}`, ko: { title }, ja: { title: '' } })),
  koreanLook: {
    backgroundColorCode: '#BBFE70',
    fontColorCode: '#1A1A1A',
    imagePath: '/image/test/jealousy.svg',
    linkSelf: '/ko/leaf/',
    linkTarget: '/ko/leaf/partner/',
  },
};

/** The comparison of two people's spending has codes, and no words of its own. */
export const moneyTest: PersonalityTest = {
  category: 'money',
  shippedIn: ['ko'],
  ids: { ko: { test: 12, firstResult: 359 } },
  results: [result('BCB', 'BCB', 'BBB', ['', ''], ['', ''])],
  getChemistry: () => ({ good: '', soso: '', bad: '' }),
};
