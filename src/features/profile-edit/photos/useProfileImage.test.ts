import { act } from '@testing-library/react-native';

import { initI18n } from '@/core/i18n';
import type { PickerAsset } from '@/core/photo';
import { createTestServices } from '@/ui/hooks/__tests__/createTestServices';

import { useProfileImage } from './useProfileImage';

const photo = (uri: string, isUploaded?: boolean) =>
  ({ id: uri, filename: uri, uri, isUploaded }) as PickerAsset;

const stored = [photo('/one.jpg', true), photo('/two.jpg', true)];
const [one = photo(''), two = photo('')] = stored;

/** The first photo sent is the last to arrive. */
async function start(assets: PickerAsset[], postReviewImage = jest.fn().mockResolvedValue({})) {
  let sent = 0;
  const postImage = jest.fn(async (_: number, { uri }: PickerAsset) => {
    await new Promise((resolve) => setTimeout(resolve, 20 - 10 * sent++));
    return { data: { path: `/stored${uri}` } };
  });
  const profile = { postImage, postReviewImage, getProfileMe: jest.fn().mockRejectedValue(null) };
  const { render, toast } = createTestServices({ profile });
  const { now } = await render(() => useProfileImage({ assets, originAssets: stored }));
  return { now, toast, postImage, postReviewImage };
}

beforeAll(() => initI18n('ko'));

const added = '사진이 수정되어 승인 대기 중입니다.';
const rearranged = '프로필 사진이 수정되었어요';

test.each([
  ['two new photos before a stored one', [photo('/a'), photo('/b'), one], added],
  ['another order', [two, one], rearranged],
  ['a photo less', [two], rearranged],
  ['a cropped photo', [photo('/cropped', false), two], added],
])('%s goes to the review in the order shown', async (_, assets, message) => {
  const { now, toast, postReviewImage } = await start(assets);
  await act(() => now().update());
  const paths = assets.map(({ uri, isUploaded }) => (isUploaded ? uri : `/stored${uri}`));
  expect(postReviewImage.mock.calls).toEqual([
    ['image_change', paths.map((path, order) => ({ order, path }))],
  ]);
  expect(toast.mock.calls).toEqual([[{ type: 'positive', message }]]);
  expect(now().onSuccess).toBe(true);
});

test('at sign-up every photo is sent, whatever is known of it', async () => {
  const { now, toast, postReviewImage } = await start([one]);
  await act(() => now().upload());
  expect(postReviewImage).toHaveBeenCalledWith('image', [{ order: 0, path: '/stored/one.jpg' }]);
  expect(toast).not.toHaveBeenCalled();
});

test('a refusal is told, reaches the caller and can be tried again', async () => {
  const review = jest.fn().mockRejectedValueOnce(new Error('refused')).mockResolvedValue({});
  const { now, toast } = await start([one], review);
  await act(() => expect(now().update()).rejects.toThrow('refused'));
  expect(toast.mock.calls).toEqual([
    [{ type: 'negative', message: '사진 업로드 중 오류가 발생했어요' }],
  ]);
  expect(now().onSuccess).toBe(false);
  await act(() => now().update());
  expect(now().onSuccess).toBe(true);
});

test('only the photos that have not arrived are sent again', async () => {
  const { now, postImage, postReviewImage } = await start([photo('/a'), photo('/b')]);
  postImage.mockRejectedValueOnce(new Error('the line broke'));
  await act(() => expect(now().upload()).rejects.toThrow('the line broke'));
  await act(() => now().upload());
  expect(postImage.mock.calls.map(([, { uri }]) => uri)).toEqual(['/a', '/b', '/a']);
  expect(postReviewImage).toHaveBeenCalledTimes(1);
});
