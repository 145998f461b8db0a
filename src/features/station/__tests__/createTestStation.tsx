import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { createQueryKey, DataSourceContext } from '@/core/api';
import { ChatSessionContext } from '@/core/chat/useChatSession';
import { CountryContext } from '@/core/market';
import type { Market } from '@/core/market';
import { SessionContext } from '@/core/session';
import type { Session } from '@/core/session';
import {
  lateStoreConnection,
  PurchaseProvider,
  usePurchaseContext,
} from '@/features/store/core/PurchaseProvider';
import { billing } from '@/features/store/__tests__/testBilling';
import { PointSaleProvider } from '@/features/store/flows/PointSaleProvider';
import { StoreConnection } from '@/features/store/core/StoreConnection';
import * as packSheet from '@/features/store/sheets/askForPack';
import { createTestClient } from '@/people/__tests__/createTestClient';
import * as pointSheet from '@/people/points/askForPoints';
import * as likeSheet from '@/people/sheets/askForLike';
import * as sparkSheet from '@/people/sheets/askForSpark';
import { TagNotificationContext } from '@/ui/overlays';
import { BottomSheetContext } from '@/ui/sheets/useBottomSheet';
import type { BottomSheetOperations } from '@/ui/sheets';

import type { Person } from '../../../../backend/world/people';
import { createTestServer } from '../../../../backend/testServer';

const purchase = {
  productId: 'tolvane_point_20',
  transactionId: 'GPA.1',
  purchaseToken: 'token',
  dataAndroid: 'data',
};

type Sheet = 'like' | 'spark' | 'points' | 'pack';
type Shown = { sheet: Sheet | 'open'; options: Record<string, unknown> };
type Answer = { sheet: Sheet; action: string; value?: unknown };

const caches: QueryClient[] = [];
// Cached lists would keep the process alive for as long as they are worth keeping.
afterAll(() => caches.forEach((cache) => cache.clear()));

/**
 * For tests: the app of one user, with the real calls and the real server behind them. The user answers
 * sheets as the test has planned, and closes every other one. The test mocks `@/platform/billing` with the
 * store's test billing, which here delivers whatever is bought.
 */
export async function createTestStation<Hooks>(
  phone: string,
  useHooks: () => Hooks,
  /** Another user's, for tests in which two meet. */
  server = createTestServer({ now: Date.now }),
) {
  notifyManager.setScheduler(queueMicrotask);
  lateStoreConnection.supply(StoreConnection);
  billing.requestPurchase.mockImplementation(async () => ({ purchase }));
  const me = await server.as(phone);
  const person = server.world.people.get(me.userId);
  if (!person) throw new Error(`${phone} has no account`);

  const { apiClient, calls } = createTestClient(server, me.userId);

  const cache = new QueryClient({
    defaultOptions: {
      queries: { retry: false, gcTime: Infinity, networkMode: 'always' },
      mutations: { gcTime: Infinity, networkMode: 'always' },
    },
  });
  caches.push(cache);
  cache.setQueryData(createQueryKey('MyProfile'), await apiClient.profile.getProfileMe());

  const shown: Shown[] = [];
  let plan: Answer[] = [];
  const answer =
    (sheet: Sheet) =>
    async (_sheets: unknown, options: object): Promise<never> => {
      const next = plan[0];
      // The same sheet once more, while the store is at work.
      if ('primaryButtonLoading' in options) return undefined as never;
      shown.push({ sheet, options: { ...options } });
      if (next?.sheet !== sheet) return { action: 'close' } as never;
      plan = plan.slice(1);
      // The first pack on offer, as the real sheet proposes it.
      const [pack] = result.current.store.consumable.products;
      return (sheet === 'pack' ? { action: next.action, value: pack } : next) as never;
    };
  jest.spyOn(likeSheet, 'askForLike').mockImplementation(answer('like'));
  jest.spyOn(sparkSheet, 'askForSpark').mockImplementation(answer('spark'));
  jest.spyOn(pointSheet, 'askForPoints').mockImplementation(answer('points'));
  jest.spyOn(packSheet, 'askForPack').mockImplementation(answer('pack'));
  const sheets = {
    open: (options: Record<string, unknown>) => void shown.push({ sheet: 'open', options }),
    close: () => undefined,
    getSheetId: () => 1,
    isInFront: () => true,
  } as unknown as BottomSheetOperations;

  const toast = jest.fn();
  const session = {
    userId: me.userId,
    gender: person.gender,
    hasSigninUserSession: true,
  } as Session;
  const market = { country: person.market, isJapan: person.market === 'JP' } as Market;
  const countUnread = jest.fn();
  const chat = {
    setChatUserId: () => undefined,
    disconnectChat: async () => undefined,
    refreshUnreadCount: countUnread,
  };

  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={cache}>
      <DataSourceContext value={{ apiClient }}>
        <ChatSessionContext value={chat}>
          <CountryContext value={market}>
            <SessionContext value={session}>
              <TagNotificationContext value={{ open: toast }}>
                <PurchaseProvider>
                  <BottomSheetContext value={sheets}>
                    <PointSaleProvider>{children}</PointSaleProvider>
                  </BottomSheetContext>
                </PurchaseProvider>
              </TagNotificationContext>
            </SessionContext>
          </CountryContext>
        </ChatSessionContext>
      </DataSourceContext>
    </QueryClientProvider>
  );
  const { result } = renderHook(() => ({ store: usePurchaseContext(), hooks: useHooks() }), {
    wrapper,
  });
  await waitFor(() => expect(result.current.store.consumable.products).not.toEqual([]));

  return {
    server,
    person,
    cache,
    calls,
    shown,
    countUnread,
    hooks: () => result.current.hooks,
    toasts: () => toast.mock.calls.map(([{ message }]: [{ message: string }]) => message),
    /** What the user will press, sheet by sheet. */
    willPress: (...answers: Answer[]) => {
      plan = answers;
    },
    /** Somebody of the other gender whom the user has never met. */
    stranger(): Person {
      const other = server.world.people.find(
        ({ id, market, gender, userState }) =>
          market === person.market &&
          gender !== person.gender &&
          userState === 'active' &&
          ![...server.world.likes.all(), ...server.world.ratings.all()].some(
            ({ userId, targetUserId }) => [userId, targetUserId].includes(id),
          ) &&
          !server.world.connections.find(({ userIds }) => userIds.includes(id)),
      );
      if (!other) throw new Error('The user knows everybody');
      return other;
    },
    /** Runs to its end, whatever that is. */
    settle: <Outcome,>(
      run: () => Promise<Outcome>,
    ): Promise<{ value?: Outcome; error?: unknown }> =>
      act(() =>
        run().then(
          (value) => ({ value }),
          (error: unknown) => ({ error }),
        ),
      ),
  };
}
