import { createRandom } from '../../../backend/portraits/random';
import { box, circle, fill, group, line, shade } from '../../../backend/portraits/shapes';
import { fade, form, glow, WIDTH } from './light';
import { drawPerson, someone } from './people';
import { fallingPetals, readable } from './setting';

const leaf = 'M-2 20-1 8-20-8Q-18-18-2-17L0-10 2-17Q18-18 20-8L1 8 2 20Z';

function ginkgo(seed: string, x: number, ground: number, top: number, spread: number): string {
  const random = createRandom(seed);
  const crown = Array.from({ length: 16 }, (_, index) => {
    const angle = (index / 16) * Math.PI * 2;
    const reach = index % 2 === 0 ? 0.72 : 0.36;
    return [
      x + Math.cos(angle) * spread * reach,
      top + spread * 0.8 + Math.sin(angle) * spread * reach * 0.86,
      spread * random.between(0.3, 0.42),
    ] as const;
  });
  const layer = (color: string, shift: number, share: number) =>
    crown.map(([cx, cy, r]) => circle(cx + shift, cy + shift, r * share, color)).join('');
  const leaves = crown.flatMap(([cx, cy, r]) =>
    Array.from({ length: 9 }, () =>
      group(
        `translate(${(cx + random.between(-r, r)).toFixed(0)} ${(cy + random.between(-r, r)).toFixed(0)}) rotate(${random.between(-60, 60).toFixed(0)})`,
        fill(leaf, random.pick(['#FFD968', '#F9C043', '#FFE79A']), 0.9),
      ),
    ),
  );
  return (
    fill(
      `M${x - 30} ${ground}Q${x - 8} ${top + spread} ${x - 14} ${top + spread * 0.6}H${x + 16}Q${x + 10} ${top + spread} ${x + 34} ${ground}Z`,
      '#4D3040',
    ) +
    layer('#B56A2C', 12, 1) +
    layer('#DB9130', -4, 0.9) +
    layer('#F0AE3A', -18, 0.62) +
    leaves.join('')
  );
}

/** The old palace wall with its tiled ridge. */
function wall(): string {
  const random = createRandom('wall');
  let stones = '';
  for (let row = 0; row < 9; row += 1) {
    for (let x = -40 - (row % 2) * 50; x < WIDTH;) {
      const width = random.between(80, 130);
      stones += box(
        x + 4,
        1372 + row * 74,
        width - 8,
        66,
        random.pick(['#A58A94', '#B79BA0', '#94798A']),
        12,
      );
      x += width;
    }
  }
  const tiles = Array.from({ length: 24 }, (_, index) => {
    const x = -10 + index * 49;
    return line(`M${x} 1276V1352`, '#5C4A72', 20) + circle(x, 1356, 13, '#7C6892');
  });
  return (
    box(0, 1340, WIDTH, 1100, '#6B5268') +
    stones +
    box(0, 1270, WIDTH, 84, '#43345C') +
    tiles.join('') +
    box(0, 1250, WIDTH, 28, '#382A50', 10)
  );
}

const palace = group(
  // Large enough for the name to stand on its dark roof.
  'translate(562 1484) scale(2.25)',
  box(-190, -130, 380, 150, '#6A3350') +
    [-150, -50, 50, 150].map((x) => box(x - 11, -130, 22, 150, '#8E4155')).join('') +
    [-100, 0, 100].map((x) => box(x - 32, -104, 64, 120, '#FFCF87', 4, 0.85)).join('') +
    fill('M-300-120Q-190-150-150-226H150Q190-150 300-120 150-138 0-138T-300-120Z', '#33264F') +
    [-120, -90, -60, -30, 0, 30, 60, 90, 120]
      .map((x) => line(`M${x}-218L${x * 1.5}-140`, '#3F3160', 3))
      .join('') +
    fill('M-150-226Q0-214 150-226L140-244Q0-232-140-244Z', '#4B3A6B'),
);

const phone = group(
  'rotate(-8)',
  box(-44, -92, 88, 176, '#2A2140', 16) +
    box(-39, -87, 78, 166, '#773BEB', 12) +
    circle(-18, -64, 10, '#2A2140') +
    circle(8, -64, 10, '#2A2140'),
);

const scarf = (color: string) =>
  fill('M-96 196Q0 262 96 196 118 236 92 268 0 330-92 268-118 236-96 196Z', color) +
  fill('M28 274 92 262 104 470 42 478Z', shade(color, -0.1)) +
  line('M-84 234Q0 292 84 234', shade(color, -0.2), 5, 0.6);

/** A picture together under the ginkgo trees along the palace wall. */
export const autumn = () =>
  form({ from: [-0.9, -0.8], color: '#FFD27A', shadow: '#2E0F45' }) +
  fade(
    [
      [0, '#3A2468'],
      [0.4, '#6F3C86'],
      [0.75, '#B5587F'],
      [1, '#F29A6B'],
    ],
    0,
    1300,
  ) +
  glow(562, 1200, 620, '#FFC98A', 0.55) +
  palace +
  ginkgo('a', 60, 1500, 90, 400) +
  ginkgo('b', 1080, 1500, 20, 430) +
  ginkgo('c', 560, 100, -420, 420) +
  wall() +
  fallingPetals('ginkgo', 40, '#FFD968', leaf) +
  drawPerson({
    person: someone('M', 'sidePart', '#2A2226', '#EDBE9A'),
    clothes: { kind: 'jacket', color: '#3F4D78' },
    expression: 'laugh',
    turn: { across: 20, down: -2 },
    tilt: 5,
    at: [560, 1376],
    size: 0.94,
    behind: [],
  }) +
  drawPerson({
    person: someone('F', 'layered', '#3A2720', '#F7D3B6'),
    clothes: { kind: 'jacket', color: '#C98A5B' },
    expression: 'beam',
    turn: { across: 32, down: -2 },
    tilt: 9,
    at: [266, 1470],
    size: 0.98,
    worn: scarf('#F4EADB'),
    arms: [
      { shoulder: [-132, 342], elbow: [-150, 560], wrist: [-170, 380], hand: 'open', sleeve: 0.9 },
    ],
  }) +
  drawPerson({
    person: someone('F', 'short', '#241E2B', '#F3CBAC'),
    clothes: { kind: 'hoodie', color: '#8E6BE0' },
    expression: 'laugh',
    turn: { across: 26, down: -8 },
    tilt: -8,
    at: [836, 1462],
    size: 0.98,
    arms: [
      {
        shoulder: [132, 342],
        elbow: [236, 420],
        wrist: [246, 190],
        hand: 'grip',
        held: phone,
        flipped: true,
      },
    ],
  }) +
  readable('#230F3D', 0.5);
