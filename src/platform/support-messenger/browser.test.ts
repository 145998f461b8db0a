import { messengerPanel } from './panel';
import type { MessengerBootConfig } from './types';

type Callback = (error: unknown) => void;

const mockService = {
  loadScript: jest.fn(),
  boot: jest.fn<void, [object, Callback]>(),
  clearCallbacks: jest.fn(),
  onShowMessenger: jest.fn(),
  openWorkflow: jest.fn(),
  shutdown: jest.fn(),
};
jest.mock('@channel.io/channel-web-sdk-loader', () => mockService);

const { supportMessenger } = jest.requireActual<typeof import('./index.web')>('./index.web');

const config: MessengerBootConfig = {
  pluginKey: 'key',
  language: 'ko',
  bubbleOption: { position: 'top' },
  memberId: '7',
};

beforeEach(() => jest.useFakeTimers());
afterEach(async () => {
  await supportMessenger.shutdown();
  jest.useRealTimers();
});

async function openWorkflow(pluginKey = 'key') {
  const start = supportMessenger.boot({ ...config, pluginKey });
  await jest.advanceTimersByTimeAsync(10_000);
  await start;
  await supportMessenger.openWorkflow('123');
}

test('a build with a key opens the service for the user', async () => {
  mockService.boot.mockImplementation((_, callback) => callback(null));
  await openWorkflow();
  expect(mockService.boot.mock.lastCall?.[0]).toMatchObject({ pluginKey: 'key', memberId: '7' });
  expect(mockService.openWorkflow).toHaveBeenCalledWith('123');
  expect(messengerPanel.isOpen()).toBe(false);
});

test.each<[string, string, (callback: Callback) => void]>([
  ['without a key', '', (callback) => callback(null)],
  ['whose key is refused', 'key', (callback) => callback(new Error('unknown'))],
  ['whose script is blocked', 'key', () => undefined],
])('a build %s shows where to write', async (_, pluginKey, boot) => {
  mockService.boot.mockImplementation((_options, callback) => boot(callback));
  await openWorkflow(pluginKey);
  expect(messengerPanel.isOpen()).toBe(true);
});
