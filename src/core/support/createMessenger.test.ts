import { supportMessenger } from '@/platform/support-messenger';

import { createMessenger } from './createMessenger';

jest.mock('@/platform/support-messenger', () => ({
  supportMessenger: {
    boot: jest.fn(),
    isBooted: jest.fn(),
    openWorkflow: jest.fn(),
    updateUser: jest.fn(),
  },
}));

const service = jest.mocked(supportMessenger);
const bootConfig = { pluginKey: 'key', language: 'ko', bubbleOption: { position: 'top' } } as const;
const messenger = createMessenger({
  bootConfig,
  channelTalkApis: {
    getCxInformation: async () => ({ data: { purchaseCount: 2, purchaseAmount: 3300 } }),
  },
});

beforeEach(() => jest.clearAllMocks());

test('the first opening starts the messenger, for a guest without a member', async () => {
  service.isBooted.mockResolvedValue(false);
  await messenger.showWorkflow('1', undefined);
  await messenger.showWorkflow('1', 7);
  expect(service.boot.mock.calls).toEqual([
    [{ ...bootConfig, memberId: undefined }],
    [{ ...bootConfig, memberId: '7' }],
  ]);
  service.isBooted.mockResolvedValue(true);
  await messenger.showWorkflow('2', 8);
  expect(service.boot).toHaveBeenCalledTimes(2);
  expect(service.openWorkflow).toHaveBeenLastCalledWith('2');
});

test('only a running messenger is started again or told of the user', async () => {
  service.isBooted.mockResolvedValue(false);
  await expect(messenger.rebootIfBooted(7)).resolves.toBe(false);
  expect(service.boot).not.toHaveBeenCalled();
  await expect(messenger.updateUser({})).rejects.toThrow('ChannelIO is not booted');
  service.isBooted.mockResolvedValue(true);
  await expect(messenger.rebootIfBooted(7)).resolves.toBe(true);
});

test('sends what is known, and no number that nobody can call', async () => {
  service.isBooted.mockResolvedValue(true);
  await messenger.updateUser({ name: '하나', avatarUrl: undefined, mobileNumber: '+827712345678' });
  await messenger.updateLazyUserData();
  expect(service.updateUser.mock.calls).toEqual([
    [{ name: '하나' }],
    [{ paymentCount: 2, paymentAmount: 3300 }],
  ]);
});
