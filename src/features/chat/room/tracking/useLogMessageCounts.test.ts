import { renderHook } from '@testing-library/react-native';

import { userEvent } from '@/core/analytics';

import type { ChatProfile } from '../../cache/useChatProfiles';
import { useLogMessageCounts } from './useLogMessageCounts';

jest.mock('@/platform/secure-store');

test('a count that is reported again at once is logged once', async () => {
  const log = jest.spyOn(userEvent, 'log').mockReturnValue();
  const { result } = renderHook(useLogMessageCounts);
  const report = () =>
    result.current('send_message', 1, { channelUrl: 'c1', chatProfile: {} as ChatProfile });
  await Promise.all([report(), report()]);
  expect(log.mock.calls.map(([name]) => name)).toEqual(['send_first_message']);
});
