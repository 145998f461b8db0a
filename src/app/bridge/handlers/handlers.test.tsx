import type { RequestData } from '@/core/bridge/requestSchemas';
import { createSheetController } from '@/ui/sheets/sheetController';
import { createSheetHost } from '@/ui/sheets/sheetHost';
import type { BridgeHandlerContext } from '@/ui/web-view/BridgeContext';

import { getBottomSheetOption } from './getBottomSheetOption';
import { bottomSheetHandlers } from './useBottomSheetHandler';
import { navigationHandlers } from './useNavigationHandler';

type NavigationAction = keyof typeof navigationHandlers;

/** Asks like a page and lists what reaches the router. */
function createRouter({ canDismiss = false } = {}) {
  const calls: unknown[][] = [];
  const note =
    (name: string) =>
    (...args: unknown[]) =>
      void calls.push([name, ...args]);
  const names = ['navigate', 'push', 'replace', 'dismissAll', 'dismissTo'];
  const navigation = {
    canDismiss: () => canDismiss,
    ...Object.fromEntries(names.map((name) => [name, note(name)])),
  };
  const ask = <Name extends NavigationAction & keyof RequestData>(
    action: Name,
    data: RequestData[Name],
  ) => {
    const handler = navigationHandlers[action] as (request: unknown, context: unknown) => unknown;
    return handler({ action, data }, { navigation });
  };
  return { ask, calls };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['home', true, ['dismissTo', { pathname: 'main/home' }]],
  ['home', false, ['navigate', { pathname: 'main/home' }]],
  ['explore/tag-detail', true, ['dismissTo', { pathname: 'explore/tag-detail' }]],
  ['community/detail', true, ['navigate', { pathname: 'community/detail' }]],
])('navigating to %s, with screens above: %s', (screenName, canDismiss, call) => {
  const { ask, calls } = createRouter({ canDismiss });
  ask('NAVIGATION_NAVIGATE', { screenName, params: undefined });
  expect(calls).toEqual([call]);
});

test('pushes of all pages keep their distance, and the profile card gets one record', () => {
  const params = { profileId: 5 };
  const { ask, calls } = createRouter();
  const other = createRouter();
  ask('NAVIGATION_PUSH', { screenName: 'profile-card', params });
  jest.advanceTimersByTime(300);
  other.ask('NAVIGATION_PUSH', { screenName: 'store', params });
  jest.advanceTimersByTime(300);
  other.ask('NAVIGATION_PUSH', { screenName: 'setting', params });
  expect(calls).toEqual([
    ['push', { pathname: 'profile-card', params: { payload: '{"profileId":5}' } }],
  ]);
  expect(other.calls).toEqual([['push', { pathname: 'setting', params }]]);
});

test('a reset lays the further screens on the first one a moment later', () => {
  const { ask, calls } = createRouter({ canDismiss: true });
  const routes = ['nearby', 'store', 'setting'].map((screenName) => ({ screenName }));
  ask('NAVIGATION_RESET', { routes: [] });
  expect(calls).toEqual([]);
  ask('NAVIGATION_RESET', { routes });
  expect(calls.splice(0)).toEqual([['dismissAll'], ['replace', { pathname: 'main/home/nearby' }]]);
  jest.advanceTimersByTime(200);
  expect(calls).toEqual([
    ['push', { pathname: 'store' }],
    ['push', { pathname: 'setting' }],
  ]);
});

test('a sheet holds what the page names, the later content in a slot', () => {
  const option = getBottomSheetOption(
    {
      title: 'Title',
      profile: { nickname: 'Name', position: 'header' },
      reservedImage: { source: 'TolvaneUpdate', position: 'header' },
      graphic: { type: 'joinWelcomePoint', position: 'nowhere' },
      secondaryButtonLabel: 'Later',
    },
    jest.fn(),
  );
  expect(Object.keys(option).sort()).toEqual([
    'HeaderComponent',
    'onClose',
    'secondaryButton',
    'title',
  ]);
  expect(option.HeaderComponent?.props).toEqual({ source: 'TolvaneUpdate' });
});

function openPageSheet() {
  const host = createSheetHost();
  const controller = createSheetController();
  const current = { ...host, close: host.closed, forceClose: host.closed, remove: host.closed };
  controller.connect({ current });
  const answer = bottomSheetHandlers.BOTTOM_SHEET_OPEN(
    { action: 'BOTTOM_SHEET_OPEN', data: { primaryButtonLabel: 'Yes' } },
    { bottomSheet: controller } as unknown as BridgeHandlerContext,
  );
  return { host, controller, answer };
}

test.each<[string, { action: string }, (sheets: ReturnType<typeof openPageSheet>) => void]>([
  [
    'the first outcome of its sheet',
    { action: 'primary' },
    ({ host }) => {
      void host.current()?.option.primaryButton?.onPress();
      host.closed();
    },
  ],
  [
    'that another sheet has taken the place of its own',
    { action: 'close' },
    ({ controller }) => void controller.open({ title: 'notice' }),
  ],
])('a page hears %s', async (_, outcome, end) => {
  const sheets = openPageSheet();
  end(sheets);
  expect(await sheets.answer).toEqual(outcome);
});
