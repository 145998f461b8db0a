import { MASCOT_GRID, mascotHead } from '../../src/ui/illustrations/mascotArt';
import { drawPortrait, drawThing } from '../portraits/drawPortrait';

const width = 900;
const height = 1200;
const gap = 60;

const tick = { color: '#2fb573', line: 'M-34 2-10 26 36-24' };
const cross = { color: '#f2506e', line: 'M-26-26 26 26M26-26-26 26' };

const photo = (content: string, index: number, { color, line }: typeof tick) =>
  `<g transform="translate(${index * (width + gap)} 0)"><g clip-path="url(#photo)">${content}</g>
    <circle cx="${width - 110}" cy="${height - 110}" r="74" fill="${color}" stroke="#fff" stroke-width="12"/>
    <path transform="translate(${width - 110} ${height - 110})" d="${line}" fill="none" stroke="#fff" stroke-width="18" stroke-linecap="round" stroke-linejoin="round"/></g>`;

const row = (photos: readonly string[], mark: typeof tick) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${photos.length * (width + gap) - gap} ${height}"><defs>
    <clipPath id="photo"><rect width="${width}" height="${height}" rx="90"/></clipPath>
    <filter id="blur"><feGaussianBlur stdDeviation="34"/></filter></defs>${photos
      .map((each, index) => photo(each, index, mark))
      .join('')}</svg>`;

/** Examples of profile photos that are accepted or refused; nothing for another name. */
export function guidePicture(name: string): string | undefined {
  const country = name.startsWith('JP') ? 'JP' : 'KR';
  const portrait = (seed: number, gender: 'M' | 'F') => drawPortrait({ seed, gender, country });
  if (name.endsWith('good'))
    return row([portrait(3, 'F'), portrait(8, 'M'), portrait(12, 'F')], tick);
  if (!name.endsWith('bad')) return undefined;
  const sticker = `<g transform="translate(190 190) scale(${520 / MASCOT_GRID})">${mascotHead('happy')}</g>`;
  return row(
    [
      `<g filter="url(#blur)">${portrait(5, 'M')}</g>`,
      portrait(3, 'F') + sticker,
      drawThing('meal') ?? '',
    ],
    cross,
  );
}
