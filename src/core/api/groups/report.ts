/*
 * Reports another user to the server; being repeatable, a report whose answer was lost is sent
 * once more and may then hear "duplicate".
 */
import type { HttpCalls } from '../HttpCalls';
import { repeatable } from '../lostAnswer';
import type { ApiBody, EmptyRecord } from '../records/common';

type UserReport = {
  targetUserId: number;
  targetProfileId: number;
  path: string;
  type: 'user';
  reason: string;
  customReason?: string;
};

export const getReportData = (client: HttpCalls) => ({
  postReport: (body: UserReport) =>
    client.post<ApiBody<EmptyRecord>>('/api/mirvo/user/v1/report', body, repeatable),
});
