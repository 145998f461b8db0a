import { mascotHead, mascotSilhouette } from '../../src/ui/illustrations/mascotArt';
import { place, sparkle } from '../../src/ui/illustrations/parts';
import { paint } from '../../src/ui/illustrations/palette';

/** A picture file of the app's brand: its side in pixels and what it shows on a 1024 ground. */
type BrandPicture = { file: string; side: number; draw: () => string };

const GROUND = 1024;

/** The head is 120 wide; the middle of its features lies a little below the middle of that square. */
const centred = (content: string, width: number, drop = 0) => {
  const scale = width / 120;
  return place(GROUND / 2 - 60 * scale, GROUND / 2 - 59.5 * scale + drop, scale, content);
};

const purpleGround = (radius = 0) =>
  `<defs><linearGradient id="ground" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#8B55F2"/><stop offset="1" stop-color="${paint.purple}"/></linearGradient></defs>` +
  `<rect width="${GROUND}" height="${GROUND}" rx="${radius}" fill="url(#ground)"/>`;

export const brandPictures: BrandPicture[] = [
  { file: 'icon', side: 1024, draw: () => purpleGround() + centred(mascotHead('neutral'), 790, 6) },
  {
    file: 'android-icon-foreground',
    side: 1024,
    // Launchers cut an adaptive icon down to the middle two thirds.
    draw: () => centred(mascotHead('neutral'), 560, 4),
  },
  {
    file: 'android-icon-background',
    side: 1024,
    draw: () => `<rect width="${GROUND}" height="${GROUND}" fill="${paint.purple}"/>`,
  },
  {
    file: 'android-icon-monochrome',
    side: 1024,
    draw: () => centred(mascotSilhouette('#FFFFFF'), 560, 4),
  },
  { file: 'notification-icon', side: 96, draw: () => centred(mascotSilhouette('#FFFFFF'), 980) },
  {
    file: 'favicon',
    side: 48,
    draw: () => purpleGround(230) + centred(mascotHead('neutral'), 880, 6),
  },
  { file: 'splash-icon', side: 512, draw: () => centred(mascotHead('neutral'), 900) },
  {
    file: 'splash_android',
    side: 488,
    draw: () => centred(mascotHead('happy'), 700) + sparkle(110, 250, 4.5) + sparkle(920, 180, 6),
  },
];

export const svgDocument = (content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${GROUND} ${GROUND}">${content}</svg>\n`;
