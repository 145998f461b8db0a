import type { PickerAsset } from '@/core/photo';

import { categorizeError } from './categorizeError';
import { createUploadController, type UploadOptions } from './createUploadController';
import { getTargetSize } from './processImage';
import type { UploadAsset } from './uploadTypes';

const mockRead = jest.fn(async (_uri: string) => new Uint8Array(10));
jest.mock('@/platform/local-file', () => ({
  localFiles: { read: (uri: string) => mockRead(uri), getFileSize: async () => 10 },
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

function open(options: Partial<UploadOptions> = {}) {
  let count = 0;
  const requestUrl = jest.fn(async (_size: number) => {
    count += 1;
    return { uploadUrl: `https://storage/${count}`, key: `key${count}`, expiresIn: 600 };
  });
  const upload = createUploadController({
    options: { uploadType: 'community_image', ...options },
    requestUrl,
  });
  const states = () =>
    upload.getAssets().map(({ id, uploadStatus, retryCount }) => [id, uploadStatus, retryCount]);
  return { upload, requestUrl, states };
}

const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  jest.useFakeTimers();
  put.mockReset().mockResolvedValue(accepted);
  global.fetch = put as unknown as typeof fetch;
});
afterEach(() => jest.useRealTimers());

test('photos set off when they are added, and leave their keys in the order of the list', async () => {
  const onAllComplete = jest.fn();
  const { upload, states } = open({ onAllComplete });
  put
    .mockResolvedValueOnce(accepted)
    .mockResolvedValueOnce({ ...accepted, ok: false, status: 500 });
  upload.addAssets(['a', 'b', 'c', 'd', 'e', 'f', 'g'].map(photo));
  await pass(1);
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
  expect(upload.getUploadedKeys().slice(0, 2)).toEqual([
    { key: 'key1', order: 0 },
    { key: 'key3', order: 1 },
  ]);
  expect(onAllComplete).not.toHaveBeenCalled();
  upload.removeAsset('b');
  expect(onAllComplete).toHaveBeenCalledTimes(1);
});

test('a retry waits longer each time, uses the same address, and ends after three attempts', async () => {
  const { upload, states, requestUrl } = open();
  put.mockResolvedValue({ ok: false, status: 503, statusText: 'Busy' });
  upload.addAsset(photo('a'));
  await pass(1);
  expect(upload.getAssets()[0]?.error?.message).toBe('S3 upload failed: 503 Busy');
  void upload.retryUpload('a');
  // None of these may send the photo a second time beside the waiting attempt.
  void upload.retryUpload('a');
  void upload.startUpload('a');
  await pass(1999);
  expect(put).toHaveBeenCalledTimes(1);
  await pass(1);
  void upload.retryUpload('a');
  await pass(4000);
  void upload.retryUpload('a');
  await pass(9000);
  expect(states()).toEqual([['a', 'error', 3]]);
  expect(put).toHaveBeenCalledTimes(3);
  expect(requestUrl).toHaveBeenCalledTimes(1);
});

test('an address that soon ends isn’t used again', async () => {
  const { upload, requestUrl } = open();
  put.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  upload.addAsset(photo('a'));
  await pass(1);
  expect(upload.getAssets()[0]?.error?.type).toBe('NETWORK_ERROR');
  await pass(539_000);
  void upload.retryUpload('a');
  await pass(2000);
  expect(requestUrl).toHaveBeenCalledTimes(2);
  expect(upload.getUploadedKeys()).toEqual([{ key: 'key2', order: 0 }]);
});

test('a cancelled photo waits without a failure; one taken out and picked again starts anew', async () => {
  const onUploadError = jest.fn();
  const { upload, states } = open({ onUploadError });
  put.mockImplementation(
    (_url, { signal }) =>
      new Promise((_resolve, reject) =>
        signal?.addEventListener('abort', () => reject(new Error('aborted'))),
      ),
  );
  upload.addAsset(photo('a'));
  await pass(1);
  upload.cancelUpload('a');
  await pass(1);
  expect(states()).toEqual([['a', 'idle', 0]]);

  void upload.startUpload('a');
  await pass(1);
  upload.removeAsset('a');
  put.mockResolvedValue(accepted);
  upload.addAsset(photo('a'));
  await pass(1);
  expect(states()).toEqual([['a', 'success', 0]]);
  expect(onUploadError).not.toHaveBeenCalled();

  const sent = put.mock.calls.length;
  upload.removeAsset('a');
  upload.addAsset(photo('a'));
  expect(states()).toEqual([['a', 'success', 0]]);
  await pass(1);
  expect(put).toHaveBeenCalledTimes(sent);
});

test('a photo that stays too large isn’t sent', async () => {
  const seen: UploadAsset[] = [];
  const { upload } = open({ maxFileSize: 9, onUploadError: (asset) => void seen.push(asset) });
  upload.addAsset(photo('a'));
  await pass(1);
  await Promise.all([upload.retryAllFailed(), pass(9000)]);
  expect(upload.getAssets()[0]).toMatchObject({ error: { type: 'FILE_TOO_LARGE' }, retryCount: 1 });
  expect(seen).toMatchObject([{ uploadStatus: 'idle', retryCount: 0 }]);
  expect(put).not.toHaveBeenCalled();
});

test.each([
  [4000, 3000, { width: 2048, height: 1536 }],
  [1200, 4800, { width: 512, height: 2048 }],
  [1000, 5000, undefined],
  [2048, 1000, undefined],
  [3000, 0, undefined],
])('%d × %d pixels become %j', (width, height, size) =>
  expect(getTargetSize({ width, height }, 2048)).toEqual(size),
);

test.each([
  [new Error('Failed to get presigned URL'), 'URL_EXPIRED', true],
  [new Error('[500] internal_server_error'), 'SERVER_ERROR', true],
  ['odd', 'SERVER_ERROR', true],
  [Object.assign(new Error(''), { name: 'AbortError' }), 'CANCELLED', false],
])('%s counts as %s', (failure, type, retryable) =>
  expect(categorizeError(failure)).toMatchObject({ type, retryable }),
);
