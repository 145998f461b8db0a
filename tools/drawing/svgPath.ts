/** Reads SVG drawings as plain curves, so that they can go into vector animations. */

export type Point = readonly [x: number, y: number];
type Matrix = readonly [number, number, number, number, number, number];

/** One continuous line of curves: every corner with the handles that enter and leave it. */
export type Curve = {
  closed: boolean;
  points: { at: Point; enter: Point; leave: Point }[];
};

export type DrawnShape = {
  curves: Curve[];
  fill?: string;
  stroke?: string;
  strokeWidth: number;
  opacity: number;
};

const IDENTITY: Matrix = [1, 0, 0, 1, 0, 0];

const multiply = (m: Matrix, n: Matrix): Matrix => [
  m[0] * n[0] + m[2] * n[1],
  m[1] * n[0] + m[3] * n[1],
  m[0] * n[2] + m[2] * n[3],
  m[1] * n[2] + m[3] * n[3],
  m[0] * n[4] + m[2] * n[5] + m[4],
  m[1] * n[4] + m[3] * n[5] + m[5],
];

const apply = (m: Matrix, [x, y]: Point): Point => [
  m[0] * x + m[2] * y + m[4],
  m[1] * x + m[3] * y + m[5],
];

function readTransform(text: string): Matrix {
  let matrix = IDENTITY;
  for (const [, kind, list = ''] of text.matchAll(/(\w+)\(([^)]*)\)/g)) {
    const [a = 0, b, c = 0] = list.split(/[\s,]+/).map(Number);
    if (kind === 'translate') matrix = multiply(matrix, [1, 0, 0, 1, a, b ?? 0]);
    if (kind === 'scale') matrix = multiply(matrix, [a, 0, 0, b ?? a, 0, 0]);
    if (kind === 'rotate') {
      const angle = (a * Math.PI) / 180;
      const turn: Matrix = [
        Math.cos(angle),
        Math.sin(angle),
        -Math.sin(angle),
        Math.cos(angle),
        0,
        0,
      ];
      const around: Matrix = [1, 0, 0, 1, b ?? 0, c];
      matrix = multiply(multiply(multiply(matrix, around), turn), [1, 0, 0, 1, -(b ?? 0), -c]);
    }
  }
  return matrix;
}

/** An elliptical arc as up to four cubic curves: control, control, end. */
function arcCurves(
  from: Point,
  radii: Point,
  turn: number,
  isLarge: boolean,
  isSwept: boolean,
  to: Point,
) {
  const phi = (turn * Math.PI) / 180;
  const [cos, sin] = [Math.cos(phi), Math.sin(phi)];
  const dx = (from[0] - to[0]) / 2;
  const dy = (from[1] - to[1]) / 2;
  const x = cos * dx + sin * dy;
  const y = -sin * dx + cos * dy;
  let [rx, ry] = [Math.abs(radii[0]), Math.abs(radii[1])];
  const reach = (x / rx) ** 2 + (y / ry) ** 2;
  if (reach > 1) {
    rx *= Math.sqrt(reach);
    ry *= Math.sqrt(reach);
  }
  const rest = (rx * ry) ** 2 - (rx * y) ** 2 - (ry * x) ** 2;
  const factor =
    (isLarge === isSwept ? -1 : 1) * Math.sqrt(Math.max(0, rest / ((rx * y) ** 2 + (ry * x) ** 2)));
  const [cx, cy] = [(factor * rx * y) / ry, (-factor * ry * x) / rx];
  const centre: Point = [
    cos * cx - sin * cy + (from[0] + to[0]) / 2,
    sin * cx + cos * cy + (from[1] + to[1]) / 2,
  ];
  const start = Math.atan2((y - cy) / ry, (x - cx) / rx);
  let sweep = Math.atan2((-y - cy) / ry, (-x - cx) / rx) - start;
  if (isSwept && sweep < 0) sweep += 2 * Math.PI;
  if (!isSwept && sweep > 0) sweep -= 2 * Math.PI;
  const count = Math.max(1, Math.ceil(Math.abs(sweep) / (Math.PI / 2) - 1e-6));
  const step = sweep / count;
  const handle = (4 / 3) * Math.tan(step / 4);
  const onEllipse = (a: number, b: number): Point => [
    centre[0] + cos * rx * a - sin * ry * b,
    centre[1] + sin * rx * a + cos * ry * b,
  ];
  return Array.from({ length: count }, (_, index) => {
    const a = start + index * step;
    const b = a + step;
    return [
      onEllipse(Math.cos(a) - handle * Math.sin(a), Math.sin(a) + handle * Math.cos(a)),
      onEllipse(Math.cos(b) + handle * Math.sin(b), Math.sin(b) - handle * Math.cos(b)),
      onEllipse(Math.cos(b), Math.sin(b)),
    ] as const;
  });
}

const ARGUMENTS: Record<string, number> = {
  M: 2,
  L: 2,
  H: 1,
  V: 1,
  C: 6,
  S: 4,
  Q: 4,
  T: 2,
  A: 7,
  Z: 0,
};

/** Flags of arcs may stand without a space, so numbers are read one by one. */
function readNumbers(text: string, command: string): number[] {
  const numbers: number[] = [];
  let rest = text;
  while (rest.trim() !== '') {
    const isFlag = command === 'A' && [3, 4].includes(numbers.length % 7);
    const match = (
      isFlag ? /^[\s,]*([01])/ : /^[\s,]*([+-]?(?:\d+\.?\d*|\.\d+)(?:e[+-]?\d+)?)/i
    ).exec(rest);
    if (!match?.[1]) throw new Error(`Unreadable path data: ${rest}`);
    numbers.push(Number(match[1]));
    rest = rest.slice(match[0].length);
  }
  return numbers;
}

function readPath(d: string): Curve[] {
  const curves: Curve[] = [];
  let pen: Point = [0, 0];
  let start: Point = [0, 0];
  let handle: { kind: string; at: Point } | undefined;
  const lineTo = (c1: Point, c2: Point, to: Point) => {
    let curve = curves.at(-1);
    if (!curve || curve.closed) {
      curve = { closed: false, points: [{ at: pen, enter: pen, leave: pen }] };
      curves.push(curve);
    }
    const last = curve.points.at(-1);
    if (last) last.leave = c1;
    curve.points.push({ at: to, enter: c2, leave: to });
    pen = to;
  };
  for (const [, letter = 'M', list = ''] of d.matchAll(/([a-z])([^a-df-z]*)/gi)) {
    const command = letter.toUpperCase();
    const isRelative = letter !== command;
    const numbers = readNumbers(list, command);
    const size = ARGUMENTS[command] ?? 0;
    if (command === 'Z') {
      const curve = curves.at(-1);
      if (curve) curve.closed = true;
      pen = start;
      handle = undefined;
      continue;
    }
    for (let index = 0; index < numbers.length; index += size) {
      const values = numbers.slice(index, index + size);
      const base: Point = isRelative ? pen : [0, 0];
      const point = (offset: number): Point => [
        (values[offset] ?? 0) + base[0],
        (values[offset + 1] ?? 0) + base[1],
      ];
      const reflected = (kinds: string): Point =>
        handle && kinds.includes(handle.kind)
          ? [2 * pen[0] - handle.at[0], 2 * pen[1] - handle.at[1]]
          : pen;
      const quadratic = (control: Point, to: Point) => {
        const towards = (end: Point): Point => [
          end[0] + (2 / 3) * (control[0] - end[0]),
          end[1] + (2 / 3) * (control[1] - end[1]),
        ];
        lineTo(towards(pen), towards(to), to);
        handle = { kind: command, at: control };
      };
      if (command === 'M' && index === 0) {
        pen = point(0);
        start = pen;
        curves.push({ closed: false, points: [{ at: pen, enter: pen, leave: pen }] });
      } else if (command === 'M' || command === 'L') {
        const to = point(0);
        lineTo(pen, to, to);
      } else if (command === 'H') {
        const to: Point = [(values[0] ?? 0) + base[0], pen[1]];
        lineTo(pen, to, to);
      } else if (command === 'V') {
        const to: Point = [pen[0], (values[0] ?? 0) + base[1]];
        lineTo(pen, to, to);
      } else if (command === 'C' || command === 'S') {
        const first = command === 'C' ? point(0) : reflected('CS');
        const second = point(command === 'C' ? 2 : 0);
        lineTo(first, second, point(command === 'C' ? 4 : 2));
        handle = { kind: command, at: second };
        continue;
      } else if (command === 'Q') {
        quadratic(point(0), point(2));
        continue;
      } else if (command === 'T') {
        quadratic(reflected('QT'), point(0));
        continue;
      } else if (command === 'A') {
        const [rx = 0, ry = 0, turn = 0, large, sweep] = values;
        for (const [c1, c2, to] of arcCurves(
          pen,
          [rx, ry],
          turn,
          large === 1,
          sweep === 1,
          point(5),
        )) {
          lineTo(c1, c2, to);
        }
      }
      handle = undefined;
    }
  }
  return curves.filter((curve) => curve.points.length > 1);
}

const ellipsePath = (cx: number, cy: number, rx: number, ry: number) =>
  `M${cx - rx} ${cy}a${rx} ${ry} 0 1 1 ${2 * rx} 0a${rx} ${ry} 0 1 1 ${-2 * rx} 0z`;

/** The shapes of an SVG fragment made of groups, paths, circles and ellipses, back to front. */
export function readDrawing(svg: string): DrawnShape[] {
  const shapes: DrawnShape[] = [];
  const groups: { matrix: Matrix; fill?: string; opacity: number }[] = [
    { matrix: IDENTITY, opacity: 1 },
  ];
  for (const [, closing, tag = '', text = ''] of svg.matchAll(/<(\/?)(\w+)([^>]*?)\/?>/g)) {
    if (closing) {
      if (tag === 'g') groups.pop();
      continue;
    }
    const read = (name: string) => new RegExp(`(?:^|\\s)${name}="([^"]*)"`).exec(text)?.[1];
    const size = (name: string) => Number(read(name) ?? 0);
    const outer = groups.at(-1) ?? { matrix: IDENTITY, opacity: 1 };
    const own = {
      matrix: multiply(outer.matrix, readTransform(read('transform') ?? '')),
      fill: read('fill') ?? outer.fill,
      opacity: outer.opacity * Number(read('opacity') ?? 1),
    };
    if (tag === 'g') {
      groups.push(own);
      continue;
    }
    const r = size('r');
    const d =
      tag === 'path'
        ? (read('d') ?? '')
        : ellipsePath(size('cx'), size('cy'), r || size('rx'), r || size('ry'));
    const { matrix } = own;
    const move = (point: Point) => apply(matrix, point);
    shapes.push({
      curves: readPath(d).map(({ closed, points }) => ({
        closed,
        points: points.map(({ at, enter, leave }) => ({
          at: move(at),
          enter: move(enter),
          leave: move(leave),
        })),
      })),
      fill: own.fill === 'none' ? undefined : own.fill,
      stroke: read('stroke'),
      strokeWidth:
        Number(read('stroke-width') ?? 1) *
        Math.sqrt(Math.abs(matrix[0] * matrix[3] - matrix[1] * matrix[2])),
      opacity: own.opacity,
    });
  }
  return shapes;
}
