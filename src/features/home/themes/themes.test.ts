import { waitFor } from '@testing-library/react-native';

import type { IrregularCardItem } from '@/core/api/records/recommendation';
import { initI18n } from '@/core/i18n';
import { openProfileCard } from '@/people/profile-card/openProfileCard';
import { createTestStation } from '@/features/station/__tests__/createTestStation';

import { balanceOf } from '../../../../backend/world/wallet';
import { useIrregularRecommendationAction } from './useIrregularRecommendationAction';
import { useIrregularRecommendationData } from './useIrregularRecommendationData';
import { userCardItemAdapter } from './userCardItemAdapter';

jest.mock('@/core/sleep', () => ({ sleep: async () => undefined }));
jest.mock('@/people/profile-card/openProfileCard');
jest.mock('@/platform/billing', () => jest.requireActual('@/features/store/__tests__/testBilling'));

beforeAll(() => initI18n('ko'));
beforeEach(() => jest.mocked(openProfileCard).mockClear());

const theme = 'recently_join';
const pay = { sheet: 'points', action: 'primary' } as const;
const buy = { sheet: 'pack', action: 'primary' } as const;

async function openTheme(phone: string) {
  const station = await createTestStation(phone, () => ({
    data: useIrregularRecommendationData({ theme, enabled: true }),
    action: useIrregularRecommendationAction({ theme }),
  }));
  const { hooks, settle } = station;
  const cards = () => hooks().data.query.data?.cards ?? [];
  await waitFor(() => expect(cards()).not.toEqual([]));
  return {
    ...station,
    cards,
    findMore: () => settle(() => hooks().action.consumeItemAndFetchIrregularCards()),
    balance: () => balanceOf(station.server.world, station.person),
  };
}

test('two more people cost two biscuits, which can be bought on the way', async () => {
  const rich = await openTheme('010-0000-1001');
  const before = rich.balance();
  rich.willPress(pay);
  expect((await rich.findMore()).value?.cards).toHaveLength(2);
  expect(rich.balance()).toBe(before - 2);
  expect(rich.shown[0]?.options).toMatchObject({ title: '친구를 더 볼까요?', point: 2 });

  const poor = await openTheme('010-0000-1002');
  poor.willPress(pay, buy);
  expect((await poor.findMore()).value?.cards).toHaveLength(2);
});

test('a load that began before the purchase does not take away whom it has brought', async () => {
  const { server, hooks, cards, settle } = await openTheme('010-0000-1001');
  const [first] = cards();
  if (!first) throw new Error('The theme is empty');
  server.controls.faults = [{ path: '/api/mirvo/recommendation/v1/irregular', delayMs: 50 }];
  await settle(async () => {
    const renewal = hooks().data.query.refetch();
    hooks().data.updateIrregularCardListCache({ cards: [{ ...first, id: 0 }] });
    await renewal;
  });
  expect(cards()[0]?.id).toBe(0);
});

test('nobody pays for nobody, and every end but the own leaving is explained', async () => {
  const { server, willPress, findMore, balance, shown, toasts } = await openTheme('010-0000-1001');
  expect(await findMore()).toEqual({ error: new Error('close_bottom_sheet') });

  const path = '/api/mirvo/recommendation/v1/irregular';
  server.controls.faults = [
    { path, status: 500, times: 1 },
    { path, status: 404, type: 'not_found_error' },
  ];
  willPress(pay, pay);
  await findMore();
  await findMore();
  expect(toasts()).toEqual(['일시적인 오류가 발생했어요', '지금은 더 추천할 친구가 없어요.']);

  server.controls.faults = [];
  for (const person of server.world.people.all()) person.settings.isIntroduceActive = false;
  const before = balance();
  willPress(pay);
  expect(await findMore()).toEqual({ error: new Error('no_more_recommendation') });
  expect(balance()).toBe(before);
  expect(shown.at(-1)).toMatchObject({
    sheet: 'open',
    options: { title: '친구를 더 찾을 수 없어요' },
  });
});

test('a locked profile opens once it is paid for, and then for free', async () => {
  const { hooks, cards, settle, willPress, shown } = await openTheme('010-0000-1001');
  const find = () => cards().find(({ id }) => id === locked?.id);
  const locked = cards().find(({ isProfileUnlock }) => !isProfileUnlock);
  const press = () =>
    settle(async () => {
      const card = find();
      if (card) await hooks().action.unlockUserCard(card);
    });

  await press();
  expect(openProfileCard).not.toHaveBeenCalled();
  willPress(pay);
  await press();
  await waitFor(() => expect(find()?.isProfileUnlock).toBe(true));
  await press();
  expect(jest.mocked(openProfileCard).mock.calls).toEqual([
    [{ profile: { id: locked?.id }, from: theme }],
    [{ profile: { id: locked?.id }, from: theme }],
  ]);
  expect(shown).toHaveLength(2);
});

describe('a card tells why its person is in the theme', () => {
  const hoursAgo = (hours: number) =>
    new Date(Date.now() - hours * 3_600_000).toISOString().slice(0, 19);
  const item = {
    age: 27,
    distance: 2900,
    images: [],
    isProfileUnlock: false,
    createdAt: hoursAgo(72),
    lastActivityAt: hoursAgo(5),
    personalityTestResults: [{ title: '잔잔한 호수' }, { title: '토끼' }],
  } as unknown as IrregularCardItem;

  test.each([
    ['personality_test_yasu', { basicInfos: ['27세', '2.9km'], tag: '잔잔한 호수' }],
    ['recently_join', { basicInfos: ['27세'], subInfos: ['2.9km', '3일 전 가입'] }],
    ['recently_connect', { basicInfos: ['27세'], subInfos: ['2.9km', '5시간 전 접속'] }],
    ['taller_friend', { basicInfos: ['27세'], subInfos: ['2.9km'] }],
  ])('%s', (category, texts) => {
    expect(userCardItemAdapter({ theme: category, item })).toEqual({
      images: [],
      isProfileUnlock: false,
      ...texts,
    });
  });

  test('and nothing of a place that is unknown', () => {
    const somewhere = { ...item, distance: undefined };
    expect(userCardItemAdapter({ theme: 'taller_friend', item: somewhere }).subInfos).toEqual([]);
  });
});
