import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { render, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Text as MockText } from 'react-native';

import { userEvent } from '@/core/analytics';
import { createQueryKey, DataSourceContext } from '@/core/api';
import type { ApiClient } from '@/core/api';
import { initI18n } from '@/core/i18n';
import { CountryContext } from '@/core/market';
import type { Country, Market, SelectByCountry } from '@/core/market';
import { SessionContext } from '@/core/session';
import type { Session } from '@/core/session';

import { HomeTopTabNavigation } from './HomeTopTabNavigation';

/** Without the router: each tab is its name. */
jest.mock('@/ui/components/MaterialTopTabs', () => ({
  MaterialTopTabs: Object.assign(({ children }: PropsWithChildren) => children, {
    Screen: ({ name }: { name: string }) => <MockText testID="tab">{name}</MockText>,
    Protected: ({ guard, children }: PropsWithChildren<{ guard: boolean }>) =>
      guard ? children : null,
  }),
}));
const log = jest.spyOn(userEvent, 'log').mockReturnValue();
beforeAll(() => initI18n('ko'));
beforeEach(() => log.mockClear());

type Member = Partial<Pick<Session, 'gender' | 'userState' | 'isWaitingForApproval'>>;

function open(country: Country, geolocation?: string[], member: Member = {}) {
  const cache = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  if (geolocation)
    cache.setQueryData(createQueryKey('MyProfile'), {
      data: { profile: { property: { geolocation } } },
      meta: { resource: {} },
    });
  const selectByCountry = ((table: Partial<Record<Country, unknown>>) =>
    table[country]) as SelectByCountry;
  const setSignupApprovalWaitingState = jest.fn(async () => undefined);
  const draw = (now: Member) => (
    <QueryClientProvider client={cache}>
      <DataSourceContext value={{ apiClient: {} as ApiClient }}>
        <CountryContext value={{ country, selectByCountry } as Market}>
          <SessionContext value={{ ...now, setSignupApprovalWaitingState } as unknown as Session}>
            <HomeTopTabNavigation />
          </SessionContext>
        </CountryContext>
      </DataSourceContext>
    </QueryClientProvider>
  );
  const { rerender } = render(draw(member));
  return { setSignupApprovalWaitingState, become: (now: Member) => rerender(draw(now)) };
}

test.each([
  ['JP', ['東京都', '世田谷区'], ['index']],
  ['KR', undefined, ['index', 'explore']],
  ['KR', ['서울특별시'], ['index', 'explore']],
  ['KR', ['서울특별시', '마포구'], ['index', 'explore', 'nearby']],
] as const)('in %s, living in %j, the tabs are %j', (country, place, tabs) => {
  open(country, place && [...place]);
  expect(screen.getAllByTestId('tab').map(({ props }) => props.children as string)).toEqual(tabs);
});

test('a woman’s approval is told once she is active; men tell of theirs themselves', () => {
  const waiting = { gender: 'F', userState: 'review', isWaitingForApproval: true } as const;
  const woman = open('KR', undefined, waiting);
  expect(log).not.toHaveBeenCalled();
  woman.become({ ...waiting, userState: 'active' });
  woman.become({ ...waiting, userState: 'active', isWaitingForApproval: false });
  expect(log.mock.calls).toEqual([
    ['review_approval', { gender: 'F' }, ['firebase', 'singular', 'amplitude']],
  ]);
  expect(woman.setSignupApprovalWaitingState.mock.calls).toEqual([[false]]);

  open('KR', undefined, { ...waiting, gender: 'M', userState: 'active' });
  expect(log).toHaveBeenCalledTimes(1);
});
