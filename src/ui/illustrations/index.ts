export { Illustration, type IllustrationProps } from './Illustration';
export { Mascot } from './Mascot';
export type { IllustrationType } from './illustrationTable';
export type { MascotMood } from './mascotArt';
