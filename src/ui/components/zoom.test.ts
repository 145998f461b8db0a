import { settledZoom, unzoomed, zoomAround } from './zoom';

const frame = { width: 300, height: 600 };

test('the spot under the fingers stays under them', () => {
  const once = zoomAround(unzoomed, 2, { x: 100, y: -50 });
  expect(once).toEqual({ scale: 2, x: -100, y: 50 });
  // That spot of the picture, 100 right of its centre, now lies 200 right of it.
  expect(once.x + 2 * 100).toBe(100);
  expect(zoomAround(once, 1, { x: 100, y: -50 })).toEqual(unzoomed);
  expect(zoomAround(once, 2, { x: 0, y: 0 }, { x: 30, y: 0 })).toEqual({ scale: 2, x: -70, y: 50 });
});

test.each([
  ['smaller than the frame', { scale: 0.5, x: 40, y: 40 }, unzoomed],
  ['dragged off an edge', { scale: 2, x: 500, y: -500 }, { scale: 2, x: 150, y: -300 }],
  ['too close', { scale: 8, x: 100, y: 0 }, { scale: 4, x: 50, y: 0 }],
])('settles when %s', (_, zoom, settled) => {
  expect(settledZoom(zoom, frame)).toEqual(settled);
});
