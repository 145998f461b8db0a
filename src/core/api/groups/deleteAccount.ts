/*
 * Asks for the user's account to be deleted, and takes that back. A deletion whose answer was lost
 * renews the gateway query, which tells the user's state.
 */
import type { HttpCalls } from '../HttpCalls';
import { repeatable } from '../lostAnswer';
import type { GatewayRecord, UserState } from '../records/auth';
import type { ApiBody, EmptyRecord } from '../records/common';

const path = '/api/mirvo/user/v1/delete';

export const getDeleteAccountData = (client: HttpCalls) => ({
  /** `context` tells why the user leaves. */
  postDeleteAccount: (body: { context: string }) =>
    client.post<ApiBody<EmptyRecord>>(path, body, { ...repeatable, changes: ['AuthGateway'] }),
  postCancelDeleteAccount: () =>
    client.post<ApiBody<{ state: UserState }>>(`${path}/cancel`, undefined, {
      lostAnswer: 'look-up',
      // The gateway's `userState` shows whether the cancellation arrived.
      lookUp: async () => {
        const { data } = await client.post<ApiBody<GatewayRecord>>(
          '/api/mirvo/auth/v1/gateway',
          undefined,
          { lostAnswer: 'repeat' },
        );
        // Still 'delete_pending' means not done; any other state, say 'active', becomes the answer
        // `{ data: { state: 'active' } }`.
        return data.userState === 'delete_pending'
          ? undefined
          : { data: { state: data.userState } };
      },
    }),
});
