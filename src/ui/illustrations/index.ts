export { Illustration, type IllustrationProps } from './Illustration';
export { Mascot, type MascotProps } from './Mascot';
export type { IllustrationType } from './illustrationTable';
export type { MascotMood } from './mascotArt';
