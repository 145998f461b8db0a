import type { NotificationMessageItem } from '@/core/api/records/notification';

import { selectMessage } from './selectMessage';

const notice = (
  id: number,
  type: NotificationMessageItem['type'],
  ...reasons: string[]
): NotificationMessageItem => ({
  id,
  type,
  data: reasons.map((description) => ({ description })),
});

test('reasons are shown by their texts, or as they are where there is none', () => {
  const data = [notice(1, 'alert', 'abuse', 'unknown')];
  const meta = { alert: { abuse: '욕설' } };
  expect(selectMessage({ data, meta }, { userState: 'active' })).toEqual({
    id: 1,
    type: 'alert',
    description: '욕설 · unknown',
    originalDescriptions: ['abuse', 'unknown'],
  });
  expect(selectMessage({ data }, { userState: 'active' }).description).toBe('abuse · unknown');
});

test.each([
  ['active', undefined, 1],
  ['suspended', undefined, 2],
  ['suspended', 'not_set', 2],
  ['suspended', 'liveness_image_requested', 1],
] as const)(
  'a user who is %s with the review state %p gets notice %d',
  (userState, reviewState, id) => {
    const data = [notice(1, 'alert'), notice(2, 'service_block')];
    expect(selectMessage({ data }, { userState, reviewState }).id).toBe(id);
  },
);

test('an empty list selects nothing', () => {
  expect(selectMessage({ data: [] }, { userState: 'active' })).toEqual({});
});
