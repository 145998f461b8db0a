import { act, renderHook } from '@testing-library/react-native';

import { initI18n } from '@/core/i18n';
import { safeRouter } from '@/core/navigation/safeRouter';
import { useMyProfile } from '@/core/session';
import { useEditNavigationFlow } from '@/features/profile-edit/flow/useEditNavigationFlow';

import { useExploreNavigation } from './useExploreNavigation';

jest.mock('@/core/session', () => ({ useMyProfile: jest.fn() }));
const push = jest.spyOn(safeRouter, 'push').mockReturnValue();
const dismiss = jest.spyOn(safeRouter, 'dismiss').mockReturnValue();
const back = jest.spyOn(safeRouter, 'back').mockReturnValue();

beforeAll(() => initI18n('ko'));
beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.clearAllMocks();
});

const open = (property?: object) => {
  const data = property && { data: { profile: { property } } };
  jest.mocked(useMyProfile).mockReturnValue({ data } as ReturnType<typeof useMyProfile>);
  return renderHook(useExploreNavigation).result.current;
};

const filled = { datingStyle: ['연애'], interests: ['등산'], lifestyles: ['아침형'] };

const openedEditor = () => {
  const [target] = push.mock.lastCall ?? [];
  if (typeof target !== 'object') throw new Error('No editor has opened');
  const params = JSON.parse(String(target.params?.payload)) as Parameters<
    typeof useEditNavigationFlow
  >[0];
  return { screen: target.pathname, params };
};

test.each([
  [filled, true],
  [{ ...filled, interests: [] }, false],
  [{ ...filled, lifestyles: undefined, avoid: ['오이'], mbti: 'enfp' }, false],
  [undefined, false],
])('with %j the way to the tags is open: %s', (property, isComplete) => {
  expect(open(property).isProfileSetupComplete).toBe(isComplete);
});

test('the missing tags are edited one list after another, and then the tags are there', () => {
  const { navigateToProfileSetup } = open({ datingStyle: ['연애'] });
  act(navigateToProfileSetup);
  act(navigateToProfileSetup);
  expect(push).toHaveBeenCalledTimes(1);
  const first = openedEditor();
  expect(first).toEqual({
    screen: 'profile/edit/interest',
    params: { key: 'interest', limit: 8, navigationFlow: ['lifestyle'], stackCount: 2 },
  });

  renderHook(() => useEditNavigationFlow(first.params)).result.current.navigateToNextStepOrFinish();
  const last = openedEditor();
  expect(last).toEqual({
    screen: 'profile/edit/tag',
    params: { key: 'lifestyle', limit: 5, navigationFlow: [], stackCount: 2 },
  });

  renderHook(() => useEditNavigationFlow(last.params)).result.current.navigateToNextStepOrFinish();
  expect(push).toHaveBeenCalledTimes(2);
  expect(dismiss.mock.calls).toEqual([[2]]);
  expect(back).not.toHaveBeenCalled();

  jest.advanceTimersByTime(300);
  act(navigateToProfileSetup);
  expect(push).toHaveBeenCalledTimes(3);
});
