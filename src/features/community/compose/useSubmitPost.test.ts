import { act, waitFor } from '@testing-library/react-native';

import { initI18n } from '@/core/i18n';
import { safeRouter } from '@/core/navigation/safeRouter';
import { createTestServices } from '@/ui/hooks/__tests__/createTestServices';

import { useSubmitPost } from './useSubmitPost';

let mockIsFocused = true;
let mockReturn: () => void = () => undefined;
const mockStopWaiting = jest.fn();
jest.mock('expo-router', () => ({
  useNavigation: () => ({
    isFocused: () => mockIsFocused,
    addListener: (_: 'focus', listener: () => void) => {
      mockReturn = listener;
      return mockStopWaiting;
    },
  }),
}));
jest.mock('@/core/navigation/safeRouter', () => ({ safeRouter: { replace: jest.fn() } }));

beforeAll(() => initI18n('ko'));

const post = { categoryId: 1, title: '제목', content: '글', postType: 'normal' } as const;

test.each([
  ['takes the place of its composer', true, 1],
  ['waits for who has gone on', false, 0],
])('a new post %s', async (_, isFocused, replacements) => {
  mockIsFocused = isFocused;
  jest.mocked(safeRouter.replace).mockClear();
  const createPost = jest.fn(async () => ({ data: { id: 5 } }));
  const { client, render } = createTestServices({ community: { createPost } });
  const { now } = await render(useSubmitPost);
  await act(() => now().submit(post));
  expect(createPost).toHaveBeenCalledTimes(1);
  expect(safeRouter.replace).toHaveBeenCalledTimes(replacements);
  mockIsFocused = true;
  mockReturn();
  await waitFor(() => expect(safeRouter.replace).toHaveBeenCalledTimes(1));
  client.clear();
});

test('two quick presses make one post, and a refused one can be sent again', async () => {
  const createPost = jest.fn(async () => ({ data: { id: 5 } }));
  createPost.mockRejectedValueOnce(new Error('refused'));
  const { client, render } = createTestServices({ community: { createPost } });
  const { now } = await render(useSubmitPost);
  const pressTwice = () => {
    const { submit } = now();
    return act(() => Promise.all([submit(post), submit(post)]));
  };
  await pressTwice();
  expect(createPost).toHaveBeenCalledTimes(1);
  await pressTwice();
  expect(createPost).toHaveBeenCalledTimes(2);
  client.clear();
});

test('a post that its author gives up while it is sent does not stay', async () => {
  let arrive: (answer: object) => void = () => undefined;
  const createPost = () => new Promise<object>((resolve) => (arrive = resolve));
  const deletePost = jest.fn(async () => ({ data: {} }));
  jest.mocked(safeRouter.replace).mockClear();
  const { client, render } = createTestServices({ community: { createPost, deletePost } });
  const { now } = await render(useSubmitPost);
  await act(async () => {
    const sent = now().submit(post);
    await Promise.resolve();
    now().withdraw();
    arrive({ data: { id: 5 } });
    await sent;
  });
  expect(deletePost).toHaveBeenCalledWith({ postId: 5 });
  expect(safeRouter.replace).not.toHaveBeenCalled();
  client.clear();
});
