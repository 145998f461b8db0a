import type { Curve, DrawnShape, Point } from './svgPath';

/** The few parts of the Lottie format that the app's animations are made of. */

type Value = number | readonly number[];
export type Keyframe = readonly [frame: number, value: Value, ease?: Ease];
export type Ease = keyof typeof EASES;
type Item = Record<string, unknown>;

const EASES = {
  /** Slow at both ends. */
  smooth: [0.45, 0, 0.55, 1],
  /** Fast start, soft landing. */
  out: [0.16, 0.84, 0.44, 1],
  /** Soft start, fast end. */
  in: [0.55, 0, 0.9, 0.4],
  /** Shoots past the goal and comes back. */
  spring: [0.34, 1.5, 0.64, 1],
} as const;

const round = (value: number) => Math.round(value * 100) / 100;
const list = (value: Value) => (typeof value === 'number' ? [value] : [...value]);

export const still = (value: Value) => ({
  a: 0,
  k: typeof value === 'number' ? value : [...value],
});

export function moving(keyframes: readonly Keyframe[]) {
  return {
    a: 1,
    k: keyframes.map(([t, value, ease = 'smooth'], index) => {
      const s = list(value);
      if (index === keyframes.length - 1) return { t, s };
      const [x1, y1, x2, y2] = EASES[ease];
      return {
        t,
        s,
        o: { x: s.map(() => x1), y: s.map(() => y1) },
        i: { x: s.map(() => x2), y: s.map(() => y2) },
      };
    }),
  };
}

type Property = ReturnType<typeof still> | ReturnType<typeof moving>;

export type Motion = {
  anchor?: Property;
  position?: Property;
  scale?: Property;
  rotation?: Property;
  opacity?: Property;
};

const transform = ({ anchor, position, scale, rotation, opacity }: Motion) => ({
  a: anchor ?? still([0, 0, 0]),
  p: position ?? still([0, 0, 0]),
  s: scale ?? still([100, 100, 100]),
  r: rotation ?? still(0),
  o: opacity ?? still(100),
});

const colour = (hex: string) => {
  const full = hex.length === 4 ? hex.replace(/[0-9a-f]/gi, '$&$&') : hex;
  return [1, 3, 5]
    .map((at) => Math.round((parseInt(full.slice(at, at + 2), 16) / 255) * 1000) / 1000)
    .concat(1);
};

const offset = (handle: Point, at: Point) => [round(handle[0] - at[0]), round(handle[1] - at[1])];

const outline = ({ closed, points }: Curve): Item => ({
  ty: 'sh',
  ks: {
    a: 0,
    k: {
      c: closed,
      v: points.map(({ at }) => [round(at[0]), round(at[1])]),
      i: points.map(({ at, enter }) => offset(enter, at)),
      o: points.map(({ at, leave }) => offset(leave, at)),
    },
  },
});

/** A drawn shape as a Lottie group; `trim` lets its line grow from nothing to whole. */
export function group(shape: DrawnShape, trim?: Property): Item {
  const opacity = still(Math.round(shape.opacity * 100));
  return {
    ty: 'gr',
    it: [
      ...shape.curves.map(outline),
      ...(trim ? [{ ty: 'tm', s: still(0), e: trim, o: still(0), m: 1 }] : []),
      ...(shape.stroke
        ? [
            {
              ty: 'st',
              c: still(colour(shape.stroke)),
              o: opacity,
              w: still(round(shape.strokeWidth)),
              lc: 2,
              lj: 2,
            },
          ]
        : []),
      ...(shape.fill ? [{ ty: 'fl', c: still(colour(shape.fill)), o: opacity, r: 1 }] : []),
      { ty: 'tr', ...transform({}) },
    ],
  };
}

export type Layer = {
  name: string;
  motion?: Motion;
  parent?: string;
  shapes?: Item[];
  from?: number;
};

export type Film = { name: string; width: number; height: number; frames: number; layers: Layer[] };

/** The first layer lies on top; a layer without shapes only moves its children. */
export function film({ name, width, height, frames, layers }: Film): Item {
  const indexOf = (layerName: string) => {
    const index = layers.findIndex((layer) => layer.name === layerName);
    if (index < 0) throw new Error(`No layer called ${layerName}`);
    return index + 1;
  };
  return {
    v: '5.7.4',
    fr: 60,
    ip: 0,
    op: frames,
    w: width,
    h: height,
    nm: name,
    ddd: 0,
    assets: [],
    layers: layers.map((layer, index) => ({
      ddd: 0,
      ind: index + 1,
      ty: layer.shapes ? 4 : 3,
      nm: layer.name,
      ...(layer.parent ? { parent: indexOf(layer.parent) } : {}),
      sr: 1,
      ks: transform(layer.motion ?? {}),
      ao: 0,
      // The first shape lies on top here, the last one does in SVG.
      ...(layer.shapes ? { shapes: [...layer.shapes].reverse() } : {}),
      ip: layer.from ?? 0,
      op: frames + 1,
      st: 0,
      bm: 0,
    })),
    markers: [],
  };
}
