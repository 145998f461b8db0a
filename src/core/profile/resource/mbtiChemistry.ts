/** Lower-case type, its good partners with the best one first, and its bad ones. The others are so-so. */
const partners = [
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
] as const;

export type MbtiType = (typeof partners)[number][0];

type Chemistry = { type: MbtiType; good: string; soso: string; bad: string };

/** How each type gets on with all sixteen, in the order of the types' ids. */
export const mbtiChemistry: readonly Chemistry[] = partners.map(([type, good, bad]) => {
  const graded = `${good},${bad}`.split(',');
  const others = partners.map(([other]) => other.toUpperCase());
  return { type, good, bad, soso: others.filter((other) => !graded.includes(other)).join(',') };
});
