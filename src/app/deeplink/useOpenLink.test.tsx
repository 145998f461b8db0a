import { act } from '@testing-library/react-native';
import { router, Stack } from 'expo-router';
import { Tabs } from 'expo-router/js-tabs';
import type { NavigationState, PartialState } from 'expo-router/react-navigation';
import { renderRouter } from 'expo-router/testing-library';
import { useEffect } from 'react';
import { Linking } from 'react-native';

import { RootPage } from '@/app/navigation/RootPage';
import { SessionContext } from '@/core/session';
import type { Session } from '@/core/session';

import { NotFoundScreen } from './NotFoundScreen';
import { useOpenLink } from './useOpenLink';

const member = { accessToken: 'a', userState: 'active', gender: 'M' } as Session;
const Screen = () => null;
const Screens = () => <Stack />;
const settle = () => act(() => jest.advanceTimersByTimeAsync(100));

/** The open screens, lowest first; of tabs the one that shows. */
function listOpen(state?: NavigationState | PartialState<NavigationState>): string[] {
  const { routes = [], type, index = 0 } = state ?? {};
  const open = type === 'tab' ? routes.slice(index, index + 1) : routes;
  return open.flatMap((route) => (route.state ? listOpen(route.state) : route.name));
}

async function startApp(opened: string[], session = member) {
  let openLink: ReturnType<typeof useOpenLink>;
  function MainStack() {
    const open = useOpenLink();
    useEffect(() => void (openLink = open));
    return <Stack />;
  }
  const [initialUrl, ...others] = opened;
  const app = renderRouter(
    {
      _layout: () => (
        <SessionContext value={session}>
          <MainStack />
        </SessionContext>
      ),
      '+not-found/_layout': Screens,
      '+not-found/index': NotFoundScreen,
      '(active)/_layout': Screens,
      '(active)/index': RootPage,
      '(active)/main/_layout': () => <Tabs />,
      '(active)/main/home': Screen,
      '(active)/main/chat-list': Screen,
      '(sign_up_progressing)/_layout': Screens,
      '(sign_up_progressing)/terms': Screen,
      '(sign_up_progressing)/wizard': Screen,
      'community/_layout': Screens,
      'community/create': Screen,
      'community/detail': Screen,
      'community/activity/_layout': () => <Tabs />,
      'community/activity/notification': Screen,
      'community/activity/friend': Screen,
      'chat-room/index': Screen,
      setting: Screen,
    },
    { initialUrl },
  );
  for (const path of others) act(() => router.push(path));
  await settle();
  return async (link: string, arrivedOn?: string) => {
    act(() => openLink(link, arrivedOn));
    await settle();
    return {
      screens: listOpen(app.getRouterState()).join(' '),
      address: app.getPathnameWithParams(),
    };
  };
}

const home = '/main/home';

test.each([
  ['mirvo://setting', [], 'home setting'],
  ['setting', ['/community/create'], 'home create setting'],
  ['mirvo://community/detail?postId=1', ['/community/create'], 'home create detail'],
  ['mirvo://setting', ['/setting', '/community/create'], 'home setting'],
  ['mirvo://community/detail', ['/community/detail', '/community/create'], 'home detail'],
  ['mirvo://community/detail', ['/community/detail', '/setting'], 'home detail'],
  [
    'mirvo://community/detail',
    ['/community/detail', '/setting', '/community/create'],
    'home detail setting create detail',
  ],
  ['mirvo://community/activity/friend', ['/community/activity/notification'], 'home friend'],
  ['mirvo://chat-room?chatRoomURI=a', ['/chat-room', '/setting'], 'home chat-room/index'],
  ['mirvo://main/chat-list', [], 'chat-list'],
  ['mirvo://main/chat-list', ['/community/create', '/setting'], 'chat-list'],
  ['mirvo://', ['/setting'], 'home'],
  ['mirvo://no/such/screen', ['/setting'], 'home setting'],
])('%s, tapped above %j, leaves: %s', async (link, opened, screens) => {
  const tap = await startApp([home, ...opened]);
  expect(await tap(link)).toMatchObject({ screens });
});

test.each([
  ['takes the place of the one that shows', ['/chat-room?chatRoomURI=a']],
  ['does not take the place of the tabs, to which the user has gone back', []],
])('a chat room %s', async (_, opened) => {
  const tap = await startApp([home, ...opened]);
  expect(await tap('mirvo://chat-room?chatRoomURI=b', '/chat-room')).toEqual({
    screens: 'home chat-room/index',
    address: '/chat-room?chatRoomURI=b',
  });
});

test.each<[string, Partial<Session>]>([
  ['a newcomer', { userState: 'sign_up_progressing' }],
  ['an approved man who still waits', { isWaitingForApproval: true }],
])('%s is led to other screens, but not to the tabs', async (_, state) => {
  const tap = await startApp(['/terms', '/wizard'], { ...member, ...state });
  expect((await tap('mirvo://main/home')).screens).toBe('terms wizard');
  expect((await tap('mirvo://')).screens).toBe('terms wizard');
  expect((await tap('mirvo://setting')).screens).toBe('terms wizard setting');
});

test('a link to the tabs holds for a member whose profile is still on its way', async () => {
  const tap = await startApp([home], { ...member, gender: undefined });
  expect((await tap('mirvo://main/chat-list')).screens).toBe('chat-list');
});

test.each(['https://event.example/a?next=mirvo://store', 'market://details?id=a'])(
  '%s is handed to the system',
  async (link) => {
    const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
    const tap = await startApp([home, '/setting']);
    expect((await tap(link)).screens).toBe('home setting');
    expect(openURL).toHaveBeenLastCalledWith(link);
  },
);
