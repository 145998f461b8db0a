import { nameThePartner, type PersonalityTest, type ResultText, type TestResult } from './types';

type Words = readonly [subtitle: string, title: string];

const levels: Record<string, { ko: string; ja: string }> = {
  a: {
    ko: '마음에 들면 바로 움직여요. 돌려 말하는 것보다 “밥 먹을래?” 한마디가 더 빠르다고 믿는 직진파예요.',
    ja: '気に入ったらすぐ動きます。遠回しに言うより「ごはん行かない？」のひと言が早いと信じる、まっすぐなタイプです。',
  },
  b: {
    ko: '할 말은 하지만 선은 지켜요. 필요할 땐 앞장서고, 상대가 나설 때는 기분 좋게 물러설 줄 알아요.',
    ja: '言うべきことは言い、相手への配慮も忘れません。必要なら前に出て、相手が動くときは気持ちよくゆずります。',
  },
  c: {
    ko: '상대의 기분을 잘 읽어요. 조용히 옆에 앉아 주는 것만으로도 위로가 되는 사람이에요.',
    ja: '相手の気持ちをよく読みます。静かに隣に座るだけで、ほっとさせてくれる人です。',
  },
  d: {
    ko: '말투 하나, 답장 하나에도 마음이 오래 머물러요. 섬세한 만큼 사랑받을 때 누구보다 환하게 피어나요.',
    ja: '口調ひとつ、返信ひとつにも心がとどまります。繊細なぶん、愛されると誰より明るく咲きます。',
  },
};

const text = ([subtitle, title]: Words, description = ''): ResultText => ({
  title,
  subtitle,
  description,
});

const result = (name: string, best: string, ko: Words, ja: Words): TestResult => {
  const level = levels[name.slice(1)];
  return { name, code: name, best, ko: text(ko, level?.ko), ja: text(ja, level?.ja) };
};

export const hormoneTest: PersonalityTest = {
  category: 'hormone',
  shippedIn: ['ko'],
  ids: { ko: { test: 13, firstResult: 405 }, ja: { test: 37, firstResult: 200 } },
  results: [
    result('fa', 'md', ['거침없는', '테토 표범'], ['まっすぐな', 'テト豹']),
    result('fb', 'mc', ['당당한', '테토 고양이'], ['堂々とした', 'テト猫']),
    result('fc', 'mb', ['다정한', '에겐 토끼'], ['やさしい', 'エゲンうさぎ']),
    result('fd', 'ma', ['섬세한', '에겐 사슴'], ['繊細な', 'エゲン鹿']),
    result('ma', 'fd', ['거침없는', '테토 늑대'], ['まっすぐな', 'テト狼']),
    result('mb', 'fc', ['당당한', '테토 곰'], ['堂々とした', 'テト熊']),
    result('mc', 'fb', ['다정한', '에겐 강아지'], ['やさしい', 'エゲン子犬']),
    result('md', 'fa', ['섬세한', '에겐 수달'], ['繊細な', 'エゲンかわうそ']),
  ],
  getChemistry: nameThePartner,
};
