import { reportBugsnag } from '@/core/crash';
import { manipulateImage } from '@/platform/image-manipulator';
import { getImageSize } from '@/platform/image-size';

import { calculatePortraitRatioCropArea } from './geometry';
import { getPostableImage } from './getPostableImage';

jest.mock('@/core/crash', () => ({ reportBugsnag: jest.fn() }));
jest.mock('@/platform/image-manipulator', () => ({ manipulateImage: jest.fn() }));
jest.mock('@/platform/image-size', () => ({ getImageSize: jest.fn() }));

const image = { saveAsync: jest.fn() };
const context = { resize: jest.fn(), crop: jest.fn(), renderAsync: jest.fn() };

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(manipulateImage).mockReturnValue(context);
  context.renderAsync.mockResolvedValue(image);
  image.saveAsync.mockResolvedValue({ uri: 'file:///cache/abc.jpg' });
});

const prepare = (width: number, height: number) =>
  getPostableImage({
    asset: { uri: 'file:///photo', width, height },
    cropFunction: calculatePortraitRatioCropArea,
  });

test.each([
  [
    [4000, 3000],
    [1440, 1080],
    [315, 0, 810, 1080],
  ],
  [
    [3000, 4000],
    [1080, 1440],
    [0, 0, 1080, 1440],
  ],
  [
    [1441, 1000],
    [1440, 999],
    [345.375, 0, 749, 999],
  ],
  [[1200, 900], undefined, [262.5, 0, 675, 900]],
  [[1, 1], undefined, [0, 0, 1, 1]],
  [[1440, 1440], undefined, [180, 0, 1080, 1440]],
  [
    [1600, 900],
    [1440, 810],
    [416.25, 0, 607, 810],
  ],
  [
    [900, 1600],
    [810, 1440],
    [0, 180, 810, 1080],
  ],
  [
    [3000, 2995],
    [1440, 1440],
    [180, 0, 1080, 1440],
  ],
  [
    [3000, 3010],
    [1435, 1440],
    [177.5, 0, 1080, 1440],
  ],
])('a photo of %j is resized to %j and cropped to %j', async (size, resized, crop) => {
  await prepare(size[0] ?? 0, size[1] ?? 0);
  const [originX, originY, width, height] = crop;
  expect(context.resize.mock.calls).toEqual(
    resized ? [[{ width: resized[0], height: resized[1] }]] : [],
  );
  expect(context.crop).toHaveBeenCalledWith({ originX, originY, width, height });
});

test('a photo whose size the library lacks is measured first', async () => {
  jest.mocked(getImageSize).mockResolvedValue({ width: 1200, height: 900 });
  await prepare(0, 0);
  expect(context.crop).toHaveBeenCalledWith({
    originX: 262.5,
    originY: 0,
    width: 675,
    height: 900,
  });
});

test('gives the file as the form takes it', async () => {
  await expect(prepare(1200, 900)).resolves.toEqual({
    uri: 'file:///cache/abc.jpg',
    name: 'abc.jpg',
    type: 'image/jpeg',
  });
});

test('a failure is reported with its step and reaches the caller', async () => {
  const failure = new Error('empty crop');
  context.renderAsync.mockRejectedValue(failure);
  await expect(prepare(5000, 1)).rejects.toBe(failure);
  expect(context.resize).toHaveBeenCalledWith({ width: 1440, height: 1 });
  expect(reportBugsnag).toHaveBeenCalledWith(failure, {
    section: 'image-manipulator',
    values: { phase: 'render', filename: undefined, width: 5000, height: 1, hasCropFunction: true },
  });
});

test('an editor that hangs fails the preparation after 30 seconds', async () => {
  jest.useFakeTimers();
  image.saveAsync.mockReturnValue(new Promise(() => undefined));
  const outcome = expect(prepare(1200, 900)).rejects.toThrow(
    '[getPostableImage] saveAsync timed out (30000ms)',
  );
  await jest.advanceTimersByTimeAsync(30_000);
  await outcome;
  jest.useRealTimers();
});
