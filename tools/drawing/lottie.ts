import type { Curve, DrawnShape, Point } from './svgPath';

/** The few parts of the Lottie format that the app's animations are made of. */

type Value = number | readonly number[];
export type Keyframe = readonly [frame: number, value: Value, ease?: Ease];
type Ease = keyof typeof EASES;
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

const course = ({ closed, points }: Curve): Item => ({
  c: closed,
  v: points.map(({ at }) => [round(at[0]), round(at[1])]),
  i: points.map(({ at, enter }) => offset(enter, at)),
  o: points.map(({ at, leave }) => offset(leave, at)),
});

const outline = (curve: Curve): Item => ({ ty: 'sh', ks: { a: 0, k: course(curve) } });

/** One outline that changes into others, which must have as many points. */
const changing = (forms: readonly Form[]): Item => ({
  ty: 'sh',
  ks: {
    a: 1,
    k: forms.map(([t, { curves }, ease = 'smooth'], index) => {
      const [x1, y1, x2, y2] = EASES[ease];
      const s = curves.slice(0, 1).map(course);
      return index === forms.length - 1
        ? { t, s }
        : { t, s, o: { x: x1, y: y1 }, i: { x: x2, y: y2 } };
    }),
  },
});

type Form = readonly [frame: number, shape: DrawnShape, ease?: Ease];

type Changes = {
  /** Lets a line grow from nothing to whole. */
  trim?: Property;
  opacity?: Property;
  forms?: readonly Form[];
};

/** A drawn shape as a Lottie group. */
export function group(shape: DrawnShape, { trim, forms, ...changes }: Changes = {}): Item {
  const opacity = changes.opacity ?? still(Math.round(shape.opacity * 100));
  return {
    ty: 'gr',
    it: [
      ...(forms ? [changing(forms)] : shape.curves.map(outline)),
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
  /** The first frame it is there, and the first it is gone again. */
  from?: number;
  until?: number;
  /** Shows a group of layers or a picture of the film instead of shapes. */
  group?: string;
  picture?: string;
  /** The layer above decides which part of this one is seen. */
  isMasked?: boolean;
  isMask?: boolean;
};

type Asset =
  { id: string; layers: Layer[] } | { id: string; width: number; height: number; data: string };

type Film = {
  name: string;
  width: number;
  height: number;
  frames: number;
  layers: Layer[];
  assets?: Asset[];
  rate?: number;
  version?: string;
};

const layerKind = (layer: Layer) => {
  if (layer.group) return 0;
  if (layer.picture) return 2;
  return layer.shapes ? 4 : 3;
};

/** The first layer lies on top; a layer that shows nothing only moves its children. */
function stack(layers: readonly Layer[], { width, height, frames }: Film): Item[] {
  const indexOf = (layerName: string) => {
    const index = layers.findIndex((layer) => layer.name === layerName);
    if (index < 0) throw new Error(`No layer called ${layerName}`);
    return index + 1;
  };
  const shown = (layer: Layer) => layer.group ?? layer.picture;
  return layers.map((layer, index) => ({
    ddd: 0,
    ind: index + 1,
    ty: layerKind(layer),
    nm: layer.name,
    ...(shown(layer) ? { refId: shown(layer) } : {}),
    ...(layer.group ? { w: width, h: height } : {}),
    ...(layer.parent ? { parent: indexOf(layer.parent) } : {}),
    ...(layer.isMask ? { td: 1 } : {}),
    ...(layer.isMasked ? { tt: 1 } : {}),
    sr: 1,
    ks: transform(layer.motion ?? {}),
    ao: 0,
    // The first shape lies on top here, the last one does in SVG.
    ...(layer.shapes ? { shapes: [...layer.shapes].reverse() } : {}),
    ip: layer.from ?? 0,
    op: layer.until ?? Math.ceil(frames) + 1,
    st: 0,
    bm: 0,
  }));
}

export function film(option: Film): Item {
  const { name, width, height, frames, layers, assets = [], rate = 60, version = '5.7.4' } = option;
  return {
    v: version,
    fr: rate,
    ip: 0,
    op: frames,
    w: width,
    h: height,
    nm: name,
    ddd: 0,
    assets: assets.map((asset) =>
      'layers' in asset
        ? { id: asset.id, layers: stack(asset.layers, option) }
        : { id: asset.id, w: asset.width, h: asset.height, u: '', p: asset.data, e: 1 },
    ),
    layers: stack(layers, option),
    markers: [],
  };
}
