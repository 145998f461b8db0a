import { Hono } from 'hono';
import { notFound } from '../refusal';
import { createRandom, type Random } from '../portraits/random';
import { box } from '../portraits/shapes';

const SIDE = 256;
const ROAD = '#ffffff';

type Street = { at: number; width: number };

/** A column's streets run on through all its tiles, a row's as well: so neighbouring tiles fit together. */
const streetsOf = (random: Random): [Street, Street] => [
  { at: random.between(30, 105), width: random.between(5, 9) },
  { at: random.between(150, 225), width: random.chance(0.3) ? 18 : random.between(5, 9) },
];

/** The blocks between the streets; those at the edges go on in the next tile and have one number there. */
function blocksBetween([first, second]: [Street, Street], tile: number) {
  const edges = [0, first.at, second.at, SIDE];
  return edges
    .slice(1)
    .map((end, index) => ({ from: edges[index] ?? 0, to: end, number: 2 * tile + index }));
}

const colorOf = (block: string) =>
  createRandom(block).pick([
    '#eceae4',
    '#eceae4',
    '#e6e3dc',
    '#efeee9',
    '#efeee9',
    '#e8e7ee',
    '#cfe5c4',
  ]);

function drawTile(zoom: number, x: number, y: number): string {
  const columns = streetsOf(createRandom(`column/${zoom}/${x}`));
  const rows = streetsOf(createRandom(`row/${zoom}/${y}`));

  const blocks = blocksBetween(rows, y).flatMap((row) =>
    blocksBetween(columns, x).map((column) =>
      box(
        column.from,
        row.from,
        column.to - column.from,
        row.to - row.from,
        colorOf(`block/${zoom}/${column.number}/${row.number}`),
      ),
    ),
  );
  const roads = [
    ...columns.map(({ at, width }) => box(at - width / 2, 0, width, SIDE, ROAD)),
    ...rows.map(({ at, width }) => box(0, at - width / 2, SIDE, width, ROAD)),
  ];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${SIDE}" height="${SIDE}" viewBox="0 0 ${SIDE} ${SIDE}" shape-rendering="crispEdges">${[...blocks, ...roads].join('')}</svg>`;
}

/** A made-up town for every place on earth, in the tiles of a map service. */
export function mapTileRoutes() {
  const routes = new Hono();
  routes.get('/:zoom{\\d+}/:x{\\d+}/:name', (c) => {
    const [, y] = /^(\d+)\.svg$/.exec(c.req.param('name')) ?? [];
    if (y === undefined) throw notFound();
    const svg = drawTile(Number(c.req.param('zoom')), Number(c.req.param('x')), Number(y));
    return c.body(svg, 200, {
      'cache-control': 'public, max-age=86400',
      'content-type': 'image/svg+xml',
    });
  });
  return routes;
}
