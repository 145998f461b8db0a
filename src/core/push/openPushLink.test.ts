import { safeRouter } from '@/core/navigation/safeRouter';

import { openPushLink } from './openPushLink';

jest.mock('@/core/navigation/safeRouter', () => ({
  safeRouter: {
    replace: jest.fn(),
    dismissTo: jest.fn(),
    navigate: jest.fn(),
    canDismiss: jest.fn(),
  },
}));

const room = 'mirvo://chat-room?chatRoomURI=a';

test.each([
  ['one chat room in place of another', room, '/chat-room', true, 'replace'],
  ['a chat room from elsewhere', room, '/main/home', true, 'dismissTo'],
  ['another screen from a chat room', 'mirvo://chat-room-list', '/main/home', false, 'navigate'],
] as const)('opens %s', (_, link, shownPath, canDismiss, operation) => {
  jest.clearAllMocks();
  jest.mocked(safeRouter.canDismiss).mockReturnValue(canDismiss);
  openPushLink(link, shownPath);
  expect(safeRouter[operation]).toHaveBeenCalledWith(link.replace('mirvo:/', ''));
});
