import { act } from '@testing-library/react-native';

import { userEvent } from '@/core/analytics';
import type { SettingChange } from '@/core/api/records/setting';
import { initI18n } from '@/core/i18n';

import { createTestServices } from './__tests__/createTestServices';
import { settingKey } from './settingChanges';
import { useSetting } from './useSetting';

type Answer = { accept: () => void; refuse: () => void };

const answers: Answer[] = [];
const server = {
  setting: {
    getSetting: jest.fn(),
    putSetting: jest.fn(
      (_change: SettingChange) =>
        new Promise<void>((resolve, reject) => {
          answers.push({ accept: resolve, refuse: () => reject(new Error('refused')) });
        }),
    ),
  },
};

beforeAll(() => initI18n('ko'));
beforeEach(() => {
  answers.length = 0;
  jest.clearAllMocks();
  server.setting.getSetting.mockResolvedValue({ data: { receiveLike: true, profileView: true } });
  jest.spyOn(userEvent, 'putUserProperties').mockReturnValue();
});

async function open() {
  const { client, toast, render } = createTestServices(server);
  const { now } = await render(() => useSetting({ enabled: true }));
  return {
    client,
    toast,
    setting: () => now().setting,
    change: async (type: SettingChange['type'], value: boolean) => {
      const ending = jest.fn();
      await act(async () => {
        now()
          .updateSetting({ type, value })
          .then(
            () => ending('done'),
            () => ending('failed'),
          );
      });
      return ending;
    },
    answer: (index: number, kind: keyof Answer) => act(async () => answers[index]?.[kind]()),
  };
}

test('a change shows at once and is told to analytics when it is accepted', async () => {
  const screen = await open();
  const ending = await screen.change('receiveLike', false);
  expect(screen.setting()).toEqual({ receiveLike: false, profileView: true });
  expect(userEvent.putUserProperties).not.toHaveBeenCalled();
  await screen.answer(0, 'accept');
  expect(ending).toHaveBeenCalledWith('done');
  expect(userEvent.putUserProperties).toHaveBeenCalledWith({ is_agree_receive_like: false });
});

test('a refusal takes back its own switch alone', async () => {
  const screen = await open();
  const ending = await screen.change('receiveLike', false);
  await screen.change('profileView', false);
  await screen.answer(1, 'accept');
  await screen.answer(0, 'refuse');
  expect(screen.setting()).toEqual({ receiveLike: true, profileView: false });
  expect(ending).toHaveBeenCalledWith('failed');
  expect(screen.toast.mock.calls).toEqual([
    [{ type: 'negative', message: '잠시 후 다시 시도해주세요' }],
  ]);
});

// Two quick presses on a switch that is on: off, then on again.
test.each<[keyof Answer, keyof Answer, boolean]>([
  ['refuse', 'refuse', true],
  ['refuse', 'accept', true],
  ['accept', 'refuse', false],
])('after "%s" and "%s" the switch shows what the server holds', async (first, second, shown) => {
  const screen = await open();
  await screen.change('receiveLike', false);
  await screen.change('receiveLike', true);
  await screen.answer(0, first);
  expect(screen.setting()?.receiveLike).toBe(true);
  await screen.answer(1, second);
  expect(screen.setting()?.receiveLike).toBe(shown);
});

test('switching everything off tells analytics so, and unknown settings tell nothing', async () => {
  const screen = await open();
  await screen.change('syncLocation', true);
  await screen.answer(0, 'accept');
  expect(userEvent.putUserProperties).not.toHaveBeenCalled();
  await screen.change('notificationOff', false);
  await screen.answer(1, 'accept');
  const properties = jest.mocked(userEvent.putUserProperties).mock.calls[0]?.[0] ?? {};
  expect(Object.keys(properties)).toHaveLength(11);
  expect(new Set(Object.values(properties))).toEqual(new Set([false]));
});

test('a load that a lost answer has caused brings the truth, and takes no later press back', async () => {
  const screen = await open();
  const held = { receiveLike: false, profileView: true };
  const loads: (() => void)[] = [];
  server.setting.getSetting.mockImplementation(async () => {
    const data = { ...held };
    await new Promise<void>((resolve) => loads.push(resolve));
    return { data };
  });
  const arrive = () => act(async () => loads.splice(0).forEach((load) => load()));

  await screen.change('receiveLike', false);
  await act(async () => {
    void screen.client.invalidateQueries({ queryKey: settingKey });
    answers[0]?.refuse();
  });
  await screen.change('profileView', false);
  await arrive();
  expect(screen.setting()?.profileView).toBe(false);
  held.profileView = false;
  await screen.answer(1, 'accept');
  await arrive();
  expect(screen.setting()).toEqual(held);
});

test('a slow change stays in sight, though a load brings the old value meanwhile', async () => {
  const screen = await open();
  await screen.change('receiveLike', false);
  await act(() => screen.client.refetchQueries({ queryKey: settingKey }));
  expect(screen.client.getQueryData(settingKey)).toEqual({ receiveLike: false, profileView: true });
  await screen.answer(0, 'accept');
  expect(screen.setting()?.receiveLike).toBe(false);
});

test.each(['accept', 'refuse'] as const)(
  'a change that outlasts its user’s sign-out leaves the next one’s settings alone (%s)',
  async (answer) => {
    const screen = await open();
    await screen.change('receiveLike', false);
    const next = { receiveLike: answer === 'accept' };
    act(() => {
      screen.client.clear();
      screen.client.setQueryData(settingKey, next);
    });
    await screen.answer(0, answer);
    expect(screen.client.getQueryData(settingKey)).toEqual(next);
  },
);
