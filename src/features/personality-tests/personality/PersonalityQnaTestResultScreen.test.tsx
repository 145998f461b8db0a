import { act, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { userEvent } from '@/core/analytics';
import { createQueryKey } from '@/core/api';
import { WebviewBridge } from '@/core/bridge/WebviewBridge';
import { initI18n } from '@/core/i18n';
import { safeRouter } from '@/core/navigation/safeRouter';
import { createTestServices } from '@/ui/hooks/__tests__/createTestServices';
import type { CommonWebView } from '@/ui/web-view/CommonWebView';

import { PersonalityQnaTestResultScreen } from './PersonalityQnaTestResultScreen';

let mockParams: Record<string, string> = {};
let mockIsInFront = true;
let mockOnFocus: () => void;
const mockNavigation = {
  isFocused: () => mockIsInFront,
  addListener: (_: 'focus', listener: () => void) => void (mockOnFocus = listener),
};
jest.mock('expo-router', () => ({
  useLocalSearchParams: () => mockParams,
  useNavigation: () => mockNavigation,
  router: {},
}));
jest.mock('@/ui/web-view/CommonWebView', () => ({ CommonWebView: () => null }));

const details = {
  7: { id: 7, name: 'lovely_1', syncType: 'LCRO' },
  8: { id: 8, name: 'love_guide', syncType: 'LCRO' },
};
const profile = {
  data: { profile: { id: 1, property: {} } },
  meta: { resource: { personalityTestDetail: details } },
};

const postPersonalityTest = jest.fn(async (_: string) => ({ data: {} }));
const back = jest.spyOn(safeRouter, 'back').mockReturnValue(undefined);
const dismissTo = jest.spyOn(safeRouter, 'dismissTo').mockReturnValue(undefined);
const log = jest.spyOn(userEvent, 'log').mockReturnValue(undefined);

beforeAll(() => initI18n('ko'));
beforeEach(() => {
  jest.clearAllMocks();
  mockIsInFront = true;
});

async function open(params: Record<string, string> = {}) {
  mockParams = { category: 'love', syncType: 'LCRO', ...params };
  const { client, toast, render } = createTestServices({
    profile: { postPersonalityTest, getProfileMe: async () => profile },
    personalityTest: { getPersonalityTestResult: async () => ({ data: [] }) },
  });
  client.setQueryData(createQueryKey('MyProfile'), profile);
  client.setQueryData(createQueryKey('CommunityPostDetail', { postId: 3 }), {});
  // The screen is a web view and nothing else, so its element tells all that the page gets.
  const { now } = await render(() => PersonalityQnaTestResultScreen());
  const { source, onInitializeWebBridge } = now().props as ComponentProps<typeof CommonWebView>;
  const bridge = new WebviewBridge();
  onInitializeWebBridge?.(bridge);
  return {
    address: source.uri,
    toast,
    isPostStale: () =>
      client.getQueryState(createQueryKey('CommunityPostDetail', { postId: 3 }))?.isInvalidated,
    pressAdd: (data?: object, times = 1) =>
      act(async () => {
        const message = { data: JSON.stringify({ key: 'addPersonality', data }) };
        for (let press = 0; press < times; press += 1) bridge.process(message);
      }),
  };
}

test.each([
  [{}, 'category=love&from=my-page&syncType=LCRO'],
  [
    { isNewResult: 'true', eventContext: 'a&b', from: 'community' },
    'category=love&eventContext=a%26b&from=community&isNewResult=true&syncType=LCRO',
  ],
])('opened with %j the page learns %s', async (params, query) => {
  const { address } = await open(params);
  expect(address).toBe(`/mirvo/qna-test/personality/personality-result?${query}`);
});

test('two presses add the result once, and the screen goes back', async () => {
  const { pressAdd } = await open();
  await pressAdd(undefined, 2);
  expect(postPersonalityTest.mock.calls).toEqual([['love_guide']]);
  expect(log.mock.calls).toEqual([
    [
      'update_personality_test_profile',
      { personalitytest_title: 'love', personalitytest_result: 'love_lcro' },
      ['amplitude'],
    ],
  ]);
  expect(back).toHaveBeenCalledTimes(1);
});

const board = { pathname: 'community/post/detail', params: { postId: 3 } };
const invalidateQueryKey = createQueryKey('CommunityPostDetail', { postId: 3 });

test.each<[string, Record<string, string>, object, object[]]>([
  [
    'the caller before the page',
    { returnTo: JSON.stringify({ ...board, invalidateQueryKey }) },
    { pathname: 'home' },
    [board],
  ],
  ['the page', {}, board, [board]],
  ['nobody, as for a broken record', { returnTo: '{' }, board, []],
  ['nobody, as for an address outside the app', {}, { pathname: 'https://stranger.example' }, []],
])('where to go says %s', async (_, params, data, targets) => {
  const { pressAdd, isPostStale } = await open(params);
  await pressAdd(data);
  expect(postPersonalityTest).toHaveBeenCalledTimes(1);
  expect(dismissTo.mock.calls.flat()).toEqual(targets);
  expect(back).not.toHaveBeenCalled();
  expect(isPostStale()).toBe('returnTo' in params && targets.length > 0);
});

test.each<[string, Record<string, string>]>([
  ['back', {}],
  ['to the caller', { returnTo: JSON.stringify({ ...board, invalidateQueryKey }) }],
])('a late answer leads %s only once the screen is in front again', async (_, params) => {
  const { pressAdd, isPostStale } = await open(params);
  const moves = () => back.mock.calls.length + dismissTo.mock.calls.length;
  mockIsInFront = false;
  await pressAdd();
  expect(moves()).toBe(0);
  expect(isPostStale()).toBe('returnTo' in params);
  mockIsInFront = true;
  mockOnFocus();
  await waitFor(() => expect(moves()).toBe(1));
});

test('a refused result leaves the page as it is, for another try', async () => {
  const { pressAdd } = await open();
  postPersonalityTest.mockRejectedValueOnce(new Error('refused'));
  await pressAdd();
  expect(log).not.toHaveBeenCalled();
  expect(back).not.toHaveBeenCalled();
  await pressAdd();
  expect(back).toHaveBeenCalledTimes(1);
});

test('a result that nobody describes is not added', async () => {
  const { pressAdd, toast } = await open({ syncType: 'XXXX' });
  await pressAdd();
  expect(toast.mock.lastCall).toEqual([
    { type: 'warn', message: '성향 테스트 정보를 찾을 수 없습니다' },
  ]);
  expect(postPersonalityTest).not.toHaveBeenCalled();
});
