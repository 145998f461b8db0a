/*
 * Reads the badge counts and the notice, and reports a notice as done. That report has no body, as
 * the id in the address says it all, and it may be sent twice.
 */
import type { HttpCalls } from '../HttpCalls';
import { repeatable } from '../lostAnswer';
import type { ApiBody, EmptyRecord } from '../records/common';
import type { NotificationMessageBody, ServerBadgeCounts } from '../records/notification';

const path = '/api/mirvo/notification/v1';

export const getNotificationData = (client: HttpCalls) => ({
  getBadge: () => client.get<ApiBody<ServerBadgeCounts>>(`${path}/badge`),
  getMessage: () => client.get<NotificationMessageBody>(`${path}/message`),
  /** Tells the server that the notice has done its work. */
  putMessage: (id: number) =>
    client.put<ApiBody<EmptyRecord>>(`${path}/message/${id}`, undefined, repeatable),
});
