import { illustrationTable } from '../../src/ui/illustrations/illustrationTable';
import {
  MBTI_CODES,
  MBTI_LARGE_GRID,
  mbtiLarge,
  type MbtiCode,
} from '../../src/ui/illustrations/mbtiArt';
import { heart, place } from '../../src/ui/illustrations/parts';
import { QUIZZES, quizSmallCard } from '../../src/ui/illustrations/quizArt';

const frame = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${content}</svg>`;

const forever = 'repeatCount="indefinite" calcMode="spline"';
const gently = 'keyTimes="0;0.5;1" keySplines="0.4 0 0.6 1;0.4 0 0.6 1"';

const rising = (x: number, start: number, color: string) =>
  `<g opacity="0">${place(x, 34, 0.5, heart(0, 0, 1, color))}
    <animateTransform attributeName="transform" type="translate" values="0 24;0 -16" dur="2.4s" begin="${start}s" repeatCount="indefinite"/>
    <animate attributeName="opacity" values="0;1;0" dur="2.4s" begin="${start}s" repeatCount="indefinite"/>
  </g>`;

const isType = (name: string): name is MbtiCode => (MBTI_CODES as readonly string[]).includes(name);

/** The animal of a personality type, hopping; nothing for another name. */
export function mbtiPicture(type: string): string | undefined {
  if (!isType(type)) return undefined;
  const [width, height] = MBTI_LARGE_GRID;
  const hop = `<animateTransform attributeName="transform" type="translate" values="0 4;0 -4;0 4" dur="1.2s" ${forever} ${gently}/>`;
  const shadow = `<ellipse cx="${width / 2}" cy="${height + 8}" rx="46" ry="5" opacity="0.18"><animate attributeName="rx" values="46;38;46" dur="1.2s" ${forever} ${gently}/></ellipse>`;
  const figure = `<g transform="translate(0 4)">${mbtiLarge(type)}${hop}</g>`;
  const hearts = rising(16, 0, '#FF7A9C') + rising(width - 14, 1.2, '#FFFFFF');
  return frame(width + 20, height + 30, place(10, 14, 1, shadow + figure + hearts));
}

/** One of the app's own illustrations, by its name there. */
export function drawing(name: string): string | undefined {
  const entry = Object.entries(illustrationTable).find(([each]) => each === name)?.[1];
  return entry && frame(...entry.grid, entry.draw());
}

/** The card of one of the app's tests, such as "bdsm". */
export function testPicture(name: string): string | undefined {
  const quiz = QUIZZES.find((each) => each.toLowerCase() === name);
  return quiz && frame(144, 144, quizSmallCard(quiz)());
}
