import { createRandom, hashText } from './random';

export type Gender = 'M' | 'F';
export type Country = 'KR' | 'JP';

const WOMAN_HAIR = [
  'longStraight',
  'bob',
  'longWavy',
  'bun',
  'layered',
  'ponytail',
  'short',
  'curly',
  'halfUp',
] as const;

const MAN_HAIR = ['comma', 'fringe', 'crop', 'curtain', 'perm', 'sidePart'] as const;

export type HairStyle = (typeof WOMAN_HAIR)[number] | (typeof MAN_HAIR)[number];

export type Person = {
  gender: Gender;
  hairStyle: HairStyle;
  hair: string;
  skin: string;
  lip: string;
  iris: string;
  /** Half the width of the face at the cheeks, of the jaw and of the chin. */
  cheek: number;
  jaw: number;
  chin: number;
  chinY: number;
  eyeSize: number;
  eyeGap: number;
  eyeTilt: number;
  browWeight: number;
  browArch: number;
  noseLength: number;
  mouthWidth: number;
  glasses: 'none' | 'round' | 'square';
  mole: number;
  freckles: boolean;
  partSide: 1 | -1;
};

const HAIR_COLORS = {
  KR: ['#1F1A1E', '#3A2720', '#2A2226', '#5A3B2A', '#241E2B', '#6F4A34'],
  JP: ['#2B2023', '#5F3F2C', '#1E1A1D', '#7C5539', '#3D2A24', '#8A6A50'],
} as const;
const SKINS = ['#F8D9C0', '#F3CBAC', '#FBE3D0', '#EDBE9A', '#F6D2B6', '#E3AF88'] as const;
const LIPS = ['#D9706C', '#C95F62', '#E0857A', '#B9524F', '#DD7787'] as const;

const cycle = <Item>(items: readonly Item[], index: number, fallback: Item): Item =>
  items[index % items.length] ?? fallback;

/**
 * Neighbouring seeds walk through the hair styles, hair colours and skins in step, so that
 * a page of people never shows the same head twice in a row; the rest is drawn at random.
 */
export function createPerson(seed: number | string, gender: Gender, country: Country): Person {
  const order = typeof seed === 'number' ? Math.abs(Math.trunc(seed)) : hashText(seed);
  const random = createRandom(`${seed}/${gender}/${country}`);
  const isWoman = gender === 'F';
  const styles: readonly HairStyle[] = isWoman ? WOMAN_HAIR : MAN_HAIR;
  const lap = Math.floor(order / styles.length);
  const cheek = isWoman ? random.between(108, 119) : random.between(112, 124);
  return {
    gender,
    hairStyle: cycle(styles, order + (country === 'JP' ? 4 : 0), styles[0] ?? 'bob'),
    hair: cycle(HAIR_COLORS[country], order + lap, HAIR_COLORS.KR[0]),
    skin: cycle(SKINS, order * 5 + lap * 2 + (isWoman ? 0 : 1), SKINS[0]),
    lip: isWoman ? random.pick(LIPS) : '#C9816F',
    iris: random.pick(['#3B2418', '#2A1B18', '#4E3120']),
    cheek,
    jaw: cheek - (isWoman ? random.between(20, 34) : random.between(12, 26)),
    chin: isWoman ? random.between(26, 38) : random.between(36, 52),
    chinY: isWoman ? random.between(146, 160) : random.between(154, 170),
    eyeSize: isWoman ? random.between(1.02, 1.2) : random.between(0.86, 1.04),
    eyeGap: random.between(47, 52),
    eyeTilt: random.between(-5, 4),
    browWeight: isWoman ? random.between(6, 9) : random.between(10, 14),
    browArch: random.between(4, 10),
    noseLength: random.between(44, 56),
    mouthWidth: isWoman ? random.between(30, 37) : random.between(33, 41),
    glasses: random.chance(0.2) ? random.pick(['round', 'square']) : 'none',
    mole: random.chance(0.3) ? random.pick([1, -1]) : 0,
    freckles: isWoman && random.chance(0.12),
    partSide: random.pick([1, -1]),
  };
}
