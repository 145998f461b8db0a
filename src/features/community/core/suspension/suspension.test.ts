import axios from 'axios';

import { ApiError } from '@/core/api';
import { createTestServer, refuse } from '@/core/api/testServer';
import { initI18n, translate } from '@/core/i18n';

import { notSuspended, takeProbe, takeSignal, type Probe } from './communitySuspension';
import { describeSuspension } from './describeSuspension';

const ban = {
  feature: 'community',
  bannedUntil: '2026-03-05T05:30:00Z',
  reasonType: 'TEMPORARY',
  reason: '도배',
};

const refusal = async (info: object) => {
  const { adapter } = createTestServer(() =>
    refuse(403, 'feature_suspended_error', JSON.stringify(info)),
  );
  return axios.get('/', { adapter }).then(
    () => new Error('let in'),
    (error: unknown) => new ApiError(error),
  );
};

const letIn = (dataUpdatedAt: number): Probe => ({
  isSuccess: true,
  dataUpdatedAt,
  error: null,
  errorUpdatedAt: 0,
});
const turnedAway = (error: Error, errorUpdatedAt: number): Probe => ({
  isSuccess: false,
  dataUpdatedAt: 0,
  error,
  errorUpdatedAt,
});

test('a refused probe bars the user until a later one succeeds', async () => {
  const barred = takeProbe(notSuspended, turnedAway(await refusal(ban), 100));
  expect(barred.suspension).toMatchObject({ isSuspended: true, reason: '도배' });
  expect(takeProbe(barred, letIn(99))).toBe(barred);
  expect(takeProbe(barred, letIn(100))).toBe(notSuspended);
});

test('any call can tell of the suspension, also after a probe that succeeded', () => {
  const barred = takeSignal(notSuspended, ban, 200);
  expect(takeProbe(barred, letIn(150))).toBe(barred);
  // Otherwise a member whose suspension has ended meanwhile would stay outside.
  expect(takeProbe(barred, letIn(250))).toBe(notSuspended);
});

test('the same news keeps its record, other features don’t count', async () => {
  const barred = takeSignal(notSuspended, ban, 200);
  expect(takeSignal(barred, { ...ban }, 300).suspension).toBe(barred.suspension);
  const chatBan = { ...ban, feature: 'chat' };
  expect(takeSignal(notSuspended, chatBan, 200)).toBe(notSuspended);
  expect(takeProbe(notSuspended, turnedAway(await refusal(chatBan), 100))).toBe(notSuspended);
});

describe('what a barred member is told', () => {
  beforeAll(() => initI18n('ko'));
  const describeBan = (changes: Partial<typeof ban>) =>
    describeSuspension({ isSuspended: true, ...ban, ...changes }, translate);

  test('the end of the ban by the device’s clock, however the server writes it', () => {
    const { period } = describeBan({});
    expect(period).toMatch(/^\d\d월\d\d일 \d\d:\d\d 해제$/);
    expect(describeBan({ bannedUntil: '2026-03-05T05:30:00' }).period).toBe(period);
    expect(describeBan({ bannedUntil: '2026-03-05T14:30:00+09:00' }).period).toBe(period);
  });

  test('no end for good, and no reason where none is given', () => {
    const { period, reason, description } = describeBan({ reasonType: 'PERMANENT', reason: '' });
    expect([period, reason]).toEqual(['영구 정지', '-']);
    expect(description).not.toContain('아래와 같이');
  });
});
