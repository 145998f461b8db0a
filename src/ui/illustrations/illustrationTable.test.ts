import { parse } from 'react-native-svg';

import { illustrationTable } from './illustrationTable';
import { MASCOT_MOODS, mascotHead } from './mascotArt';

const drawings: [string, string][] = [
  ...Object.entries(illustrationTable).map(([type, { draw }]): [string, string] => [type, draw()]),
  ...MASCOT_MOODS.map((mood): [string, string] => [`mascot ${mood}`, mascotHead(mood, 'grey')]),
];

// A stray tag or number does not fail in the browser, but it takes the whole screen down on a phone.
it.each(drawings)('draws %s as text that the phone can read', (_, content) => {
  expect(() => parse(`<svg>${content}</svg>`)).not.toThrow();
  expect(content).not.toMatch(/NaN|undefined|\[object/);
});
