import type { Language } from '@/core/api/records/common';

import type { PersonalityTest, TestResult } from './types';

type Row = readonly [name: string, code: string, best: string, ko: string, ja: string];

const rows: readonly Row[] = [
  ['fpfp', 'A', 'N', '낮엔 햇살 밤엔 별빛', '昼は陽だまり、夜は星'],
  ['fjfp', 'B', 'M', '낮엔 모범생 밤엔 시인', '昼は優等生、夜は詩人'],
  ['tpfp', 'C', 'P', '낮엔 시크 밤엔 애교', '昼はクール、夜は甘え上手'],
  ['tjfp', 'D', 'O', '낮엔 팀장 밤엔 강아지', '昼は隊長、夜は子犬'],
  ['fpfj', 'E', 'K', '낮엔 자유 밤엔 계획', '昼は自由、夜は計画派'],
  ['fjfj', 'F', 'L', '낮에도 밤에도 다정', '昼も夜もやさしい人'],
  ['tpfj', 'G', 'J', '낮엔 무심 밤엔 세심', '昼はそっけなく、夜はこまやか'],
  ['tjfj', 'H', 'I', '낮엔 냉정 밤엔 온정', '昼は冷静、夜はあたたか'],
  ['fptp', 'I', 'H', '낮엔 순수 밤엔 도발', '昼は素直、夜は小悪魔'],
  ['fjtp', 'J', 'G', '낮엔 단정 밤엔 반전', '昼はきちんと、夜は意外'],
  ['tjtp', 'K', 'E', '낮엔 완벽 밤엔 자유', '昼は完璧、夜は気まま'],
  ['tptp', 'L', 'F', '낮에도 밤에도 자유인', '昼も夜も自由人'],
  ['tptj', 'M', 'B', '낮엔 느긋 밤엔 카리스마', '昼はのんびり、夜はカリスマ'],
  ['tjtj', 'N', 'A', '낮에도 밤에도 리더', '昼も夜もリーダー'],
  ['fptj', 'O', 'D', '낮엔 천사 밤엔 대장', '昼は天使、夜は隊長'],
  ['fjtj', 'P', 'C', '낮엔 배려 밤엔 직진', '昼は気配り、夜はまっすぐ'],
];

/** The first two letters of a name tell the day, the last two the night. */
const day: Record<string, Record<Language, string>> = {
  fp: {
    ko: '해가 떠 있을 때는 잘 웃고 잘 맞춰 줘서 어디서나 편한 사람이에요.',
    ja: '日中はよく笑い、人に合わせるのも上手で、どこでも親しまれます。',
  },
  fj: {
    ko: '해가 떠 있을 때는 주변을 살뜰히 챙기는 반듯한 사람이에요.',
    ja: '日中はまわりに気を配る、きちんとした人です。',
  },
  tp: {
    ko: '해가 떠 있을 때는 말수가 적고 담백해서 속을 알기 어려워요.',
    ja: '日中は口数が少なくさっぱりしていて、本心が見えにくい人です。',
  },
  tj: {
    ko: '해가 떠 있을 때는 빈틈없이 일을 해내는 든든한 사람이에요.',
    ja: '日中はそつなく物事をこなす、頼もしい人です。',
  },
};

const night: Record<string, Record<Language, string>> = {
  fp: {
    ko: '둘만 남으면 말랑해져서 어리광도 부리고, 분위기에 몸을 맡겨요.',
    ja: 'ふたりきりになるとやわらかくなって、甘えながら雰囲気に身をまかせます。',
  },
  fj: {
    ko: '둘만 남으면 조명과 음악까지 준비해 두고 상대의 마음을 먼저 살펴요.',
    ja: 'ふたりきりになると照明や音楽まで整えて、相手の気持ちを先に気づかいます。',
  },
  tp: {
    ko: '둘만 남으면 장난기가 깨어나서 다음에 뭘 할지 아무도 몰라요.',
    ja: 'ふたりきりになると遊び心が目を覚まして、次の行動が読めません。',
  },
  tj: {
    ko: '둘만 남으면 눈빛이 달라지고, 자연스럽게 분위기를 이끌어요.',
    ja: 'ふたりきりになると目つきが変わり、自然に雰囲気をリードします。',
  },
};

const describe = (name: string, language: Language) =>
  [day[name.slice(0, 2)]?.[language], night[name.slice(2)]?.[language]].join(
    language === 'ko' ? ' ' : '',
  );

export const yasuTest: PersonalityTest = {
  category: 'yasu',
  shippedIn: ['ko'],
  ids: { ko: { test: 67, firstResult: 74 }, ja: { test: 38, firstResult: 210 } },
  results: rows.map(([name, code, best, ko, ja]): TestResult => ({
    name,
    code,
    best,
    ko: { title: ko, description: describe(name, 'ko') },
    ja: { title: ja, description: describe(name, 'ja') },
  })),
  getChemistry: (_, partner, language) => ({ good: partner[language].title }),
  koreanLook: {
    backgroundColorCode: '#5A5AA2',
    fontColorCode: '#C0DCFF',
    imagePath: '/image/test/yasu.svg',
    linkSelf: '/ko/yasu/',
    linkTarget: '/ko/yasu/partner/',
  },
};
