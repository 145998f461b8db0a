import type { PickerAsset } from '@/core/photo';

import { createPhotoUploads } from './createPhotoUploads';
import type { PhotoUpload } from './photoUpload';
import { getTargetSize } from './processImage';

let mockSize = 10;
jest.mock('@/platform/local-file', () => ({
  localFiles: { read: async () => new Uint8Array(mockSize), getFileSize: async () => mockSize },
}));
jest.mock('@/platform/image-manipulator', () => ({
  manipulateImage: (uri: string) => ({
    resize: jest.fn(),
    renderAsync: async () => ({ saveAsync: async () => ({ uri: `${uri}.jpg` }) }),
  }),
}));

type Put = Pick<Response, 'ok' | 'status' | 'statusText'>;
const put = jest.fn<Promise<Put>, [string, RequestInit]>();
const accepted: Put = { ok: true, status: 200, statusText: 'OK' };

const photo = (id: string) =>
  ({ id, uri: `file:///${id}`, width: 100, height: 100 }) as PickerAsset;

function open() {
  let count = 0;
  const requestAddress = jest.fn(async (_size: number) => {
    count += 1;
    return { url: `https://storage/${count}`, key: `key${count}`, expiresAt: Date.now() + 600_000 };
  });
  const onFailure = jest.fn<void, [PhotoUpload, Error]>();
  const uploads = createPhotoUploads({ requestAddress, onFailure });
  const states = () =>
    uploads.getPhotos().map(({ id, uploadStatus, retryCount }) => [id, uploadStatus, retryCount]);
  return { uploads, requestAddress, onFailure, states };
}

const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  jest.useFakeTimers();
  mockSize = 10;
  put.mockReset().mockResolvedValue(accepted);
  global.fetch = put as unknown as typeof fetch;
});
afterEach(() => jest.useRealTimers());

test('photos set off when they are added, and leave their keys in the order of the list', async () => {
  const { uploads, states } = open();
  put
    .mockResolvedValueOnce(accepted)
    .mockResolvedValueOnce({ ...accepted, ok: false, status: 500 });
  ['a', 'b', 'c', 'd', 'e', 'f', 'a'].map(photo).forEach(uploads.add);
  await pass();
  expect(states().map(([id, state]) => `${id} ${state}`)).toEqual([
    'a success',
    'b error',
    'c success',
    'd success',
    'e success',
  ]);
  expect(put.mock.calls[0]?.[1]).toMatchObject({
    method: 'PUT',
    headers: { 'Content-Type': 'image/jpeg' },
  });
  expect(uploads.getKeys()).toEqual(['key1', 'key3', 'key4', 'key5']);
});

test('a retry waits longer each time, uses the same address, and ends after three attempts', async () => {
  const { uploads, states, requestAddress } = open();
  put.mockResolvedValue({ ok: false, status: 503, statusText: 'Busy' });
  uploads.add(photo('a'));
  await pass();
  expect(uploads.getPhotos()[0]?.error?.message).toBe('S3 upload failed: 503 Busy');

  void uploads.retry('a');
  // This one may not send the photo a second time beside the waiting attempt.
  void uploads.retry('a');
  await pass(1999);
  expect(put).toHaveBeenCalledTimes(1);
  await pass(1);
  void uploads.retry('a');
  await pass(4000);
  void uploads.retry('a');
  await pass(9000);
  expect(states()).toEqual([['a', 'error', 3]]);
  expect(put).toHaveBeenCalledTimes(3);
  expect(requestAddress).toHaveBeenCalledTimes(1);
});

test('an address that soon ends isn’t used again', async () => {
  const { uploads, requestAddress } = open();
  put.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  uploads.add(photo('a'));
  await pass();
  expect(uploads.getPhotos()[0]?.error?.type).toBe('NETWORK_ERROR');
  await pass(539_000);
  void uploads.retry('a');
  await pass(2000);
  expect(requestAddress).toHaveBeenCalledTimes(2);
  expect(uploads.getKeys()).toEqual(['key2']);
});

test('a photo taken out on its way and picked again starts anew; one that has arrived isn’t sent again', async () => {
  const { uploads, onFailure, states } = open();
  put.mockImplementationOnce(
    (_url, { signal }) =>
      new Promise((_resolve, reject) =>
        signal?.addEventListener('abort', () => reject(new Error('aborted'))),
      ),
  );
  uploads.add(photo('a'));
  await pass();
  uploads.remove('a');
  uploads.add(photo('a'));
  await pass();
  expect(states()).toEqual([['a', 'success', 0]]);
  expect(onFailure).not.toHaveBeenCalled();

  const sent = put.mock.calls.length;
  uploads.remove('a');
  uploads.add(photo('a'));
  expect(states()).toEqual([['a', 'success', 0]]);
  await pass();
  expect(put).toHaveBeenCalledTimes(sent);
});

test('a photo that stays too large isn’t sent', async () => {
  const { uploads, onFailure } = open();
  mockSize = 10 * 1024 * 1024 + 1;
  uploads.add(photo('a'));
  await pass();
  expect(uploads.getPhotos()[0]).toMatchObject({
    error: { type: 'FILE_TOO_LARGE', isRetryable: false },
    retryCount: 1,
  });
  expect(onFailure.mock.calls).toMatchObject([[{ uploadStatus: 'idle', retryCount: 0 }, {}]]);
  expect(put).not.toHaveBeenCalled();
});

test.each([
  [4000, 3000, { width: 2048, height: 1536 }],
  [1200, 4800, { width: 512, height: 2048 }],
  [1000, 5000, undefined],
  [2048, 1000, undefined],
  [3000, 0, undefined],
])('%d × %d pixels become %j', (width, height, size) =>
  expect(getTargetSize({ width, height })).toEqual(size),
);
