/** Where a picture lies: its scale, and how far its centre is off the centre of the frame. */
export type Zoom = { scale: number; x: number; y: number };

type Point = { x: number; y: number };
type Frame = { width: number; height: number };

const MAX_SCALE = 4;

export const unzoomed: Zoom = { scale: 1, x: 0, y: 0 };

const within = (value: number, limit: number) => {
  'worklet';
  return Math.min(Math.max(value, -limit), limit);
};

/** The nearest zoom that leaves no gap at the frame's edges. */
export function settledZoom({ scale, x, y }: Zoom, { width, height }: Frame): Zoom {
  'worklet';
  const settled = Math.min(Math.max(scale, 1), MAX_SCALE);
  return {
    scale: settled,
    x: within((x * settled) / scale, (width * (settled - 1)) / 2),
    y: within((y * settled) / scale, (height * (settled - 1)) / 2),
  };
}

/** Scales while the spot of the picture that was under `from` comes to lie under `to`. */
export function zoomAround(before: Zoom, scale: number, from: Point, to: Point = from): Zoom {
  'worklet';
  const ratio = scale / before.scale;
  return {
    scale,
    x: to.x - (from.x - before.x) * ratio,
    y: to.y - (from.y - before.y) * ratio,
  };
}
