import { startExperiments } from './index';

const mockStart = jest.fn<Promise<void>, []>();
const mockShutdown = jest.fn(async () => undefined);
jest.mock('@statsig/expo-bindings', () => ({
  StatsigClientExpo: class {
    initializeAsync = mockStart;
    shutdown = mockShutdown;
    getExperiment = () => ({ groupName: 'b' });
  },
}));

const options = { sdkKey: 'key', user: { userID: '7', custom: {} }, tier: 'development' } as const;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('tells the group that the service has found', async () => {
  mockStart.mockResolvedValue();
  expect((await startExperiments(options)).getGroupName('test')).toBe('b');
});

test("a service that never comes up doesn't hold up the start, and is ended if it does at last", async () => {
  let comeUp = () => {};
  mockStart.mockReturnValue(new Promise((resolve) => (comeUp = resolve)));
  const start = startExperiments(options);
  await jest.advanceTimersByTimeAsync(5000);
  const client = await start;
  expect(client.getGroupName('test')).toBeNull();
  client.stop();
  comeUp();
  await jest.advanceTimersByTimeAsync(0);
  expect(mockShutdown).toHaveBeenCalledTimes(1);
});
