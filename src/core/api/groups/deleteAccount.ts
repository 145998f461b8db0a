import type { HttpCalls } from '../HttpCalls';
import type { UserState } from '../records/auth';
import type { ApiBody, EmptyRecord } from '../records/common';

const path = '/api/mirvo/user/v1/delete';

export const getDeleteAccountData = (client: HttpCalls) => ({
  /** `context` tells why the user leaves. */
  postDeleteAccount: (body: { context: string }) => client.post<ApiBody<EmptyRecord>>(path, body),
  postCancelDeleteAccount: () => client.post<ApiBody<{ state: UserState }>>(`${path}/cancel`),
});
