import { initI18n } from '@/core/i18n';
import { removeAllStored } from '@/core/storage';
import { getLikePrice, getSparkPrice } from '@/people/deeds/likePrices';
import { useLikeSheets } from '@/people/deeds/useLikeSheets';

import type { Person } from '../../../backend/world/people';
import { balanceOf } from '../../../backend/world/wallet';
import { createTestStation } from './__tests__/createTestStation';

jest.mock('@/core/sleep', () => ({ sleep: async () => undefined }));
jest.mock('@/platform/billing', () => jest.requireActual('@/features/store/__tests__/testBilling'));

beforeAll(() => initI18n('ko'));
beforeEach(() => removeAllStored());

const [manWithPoints, manWithoutPoints, woman] = [
  '010-0000-1001',
  '010-0000-1002',
  '010-0000-2001',
];

const open = (phone: string) => createTestStation(phone, useLikeSheets);

const likeTo = ({ profileId, nickname }: Person) => ({
  targetProfileId: profileId,
  path: 'recommendation',
  tags: null,
  profile: { imageUrl: '', nickname },
});

const sendLike = { sheet: 'like', action: 'send-like' } as const;
const preferSpark = { sheet: 'like', action: 'special-like' } as const;
const sendSpark = (message: string) =>
  ({ sheet: 'spark', action: 'send-special-like', value: { message } }) as const;
const buy = { sheet: 'pack', action: 'primary' } as const;

test('a woman likes for free, and learns when she can again', async () => {
  const station = await open(woman);
  const { server, person, shown, hooks, settle, toasts } = station;
  const target = station.stranger();
  station.willPress(sendLike);
  const { value } = await settle(() => hooks().sendLike(likeTo(target)));
  expect(value).toMatchObject({ category: 'like' });
  expect(toasts()).toEqual(['친구 신청이 완료 되었어요']);
  expect(balanceOf(server.world, person)).toBe(120);
  expect(server.world.likes.find(({ targetUserId }) => targetUserId === target.id)).toMatchObject({
    userId: person.id,
    category: 'like',
    path: 'recommendation',
  });

  const next = likeTo(station.stranger());
  await settle(() => hooks().sendLike(next));
  await settle(() => hooks().sendLike({ ...next, likeDescription: '먼저 말을 걸어요' }));
  expect(shown.map(({ options }) => options)).toMatchObject([
    { showPoint: false, point: 0, description: undefined, showOnboarding: true },
    {
      showPoint: true,
      point: 4,
      description: '5시간에 한 번씩 무료로 할 수 있어요',
      showOnboarding: false,
    },
    { description: '먼저 말을 걸어요' },
  ]);
});

test('a man without biscuits buys some and sends the like after all', async () => {
  const station = await open(manWithoutPoints);
  const target = station.stranger();
  station.willPress(sendLike, buy, sendLike);
  const { value } = await station.settle(() => station.hooks().sendLike(likeTo(target)));
  expect(value).toMatchObject({ category: 'like' });
  expect(station.shown.map(({ sheet }) => sheet)).toEqual(['like', 'pack', 'like']);
  expect(station.shown[1]?.options).toMatchObject({
    title: '비스킷을 구매해 친구 신청하시겠어요?',
    profile: { nickname: target.nickname, position: 'header' },
  });
  expect(station.toasts()).toEqual(['결제가 완료되었어요', '친구 신청이 완료 되었어요']);
});

test('a spark keeps its message while the user thinks about buying biscuits', async () => {
  const station = await open(manWithoutPoints);
  station.willPress(preferSpark, sendSpark('안녕하세요'));
  const target = station.stranger();
  const { error } = await station.settle(() => station.hooks().sendLike(likeTo(target)));
  expect(error).toEqual(new Error('close_bottom_sheet'));
  expect(station.shown).toMatchObject([
    { sheet: 'like' },
    {
      sheet: 'spark',
      options: { message: undefined, point: 8, myProfile: { nickname: station.person.nickname } },
    },
    { sheet: 'pack' },
    { sheet: 'spark', options: { message: '안녕하세요' } },
  ]);
  expect(station.toasts()).toEqual([]);
});

test('a spark reaches the other one with its message, and a second one is refused', async () => {
  const { server, hooks, settle, toasts, ...station } = await open(manWithPoints);
  const target = station.stranger();
  const send = () => settle(() => hooks().sendSpecialLike(likeTo(target)));
  station.willPress(sendSpark('안녕하세요'));
  await send();
  expect(server.world.likes.find(({ targetUserId }) => targetUserId === target.id)).toMatchObject({
    category: 'special_like',
    message: '안녕하세요',
  });
  station.willPress(sendSpark('또 안녕'));
  expect(await send()).toMatchObject({ error: { message: '[400] already_done_error' } });
  expect(toasts()).toEqual(['스파크 신청이 완료 되었어요', '상대에게 스파크 신청할 수 없어요']);
  expect(balanceOf(server.world, station.person)).toBe(112);
});

test('a spark whose answer was lost counts, though it is sent again elsewhere with other words', async () => {
  const { server, hooks, settle, toasts, ...station } = await open(manWithPoints);
  const target = likeTo(station.stranger());
  server.controls.faults = [
    { method: 'POST', path: '/api/mirvo/relation/v1/like', answerLost: true },
    { method: 'GET', path: '/api/mirvo/user/v1/profile', answerLost: true },
  ];
  station.willPress(sendSpark('안녕하세요'));
  await settle(() => hooks().sendSpecialLike(target));
  server.controls.faults = [];
  station.willPress(sendSpark('반가워요'));
  await settle(() => hooks().sendSpecialLike({ ...target, path: 'etc', tags: ['new'] }));
  expect(toasts()).toEqual(['스파크 신청이 완료 되었어요']);
  expect(balanceOf(server.world, station.person)).toBe(112);
});

test.each([
  ['nothing known', undefined, { isFree: false, point: 4 }],
  ['free', { isConsumable: true, itemCategory: 'goods', balance: 1 }, { isFree: true, point: 0 }],
  [
    'free ones used up',
    { isConsumable: true, itemCategory: 'goods', itemAmount: 1, balance: 0 },
    { isFree: false, point: 4 },
  ],
  [
    'another price',
    { isConsumable: false, itemCategory: 'point', itemAmount: 6, balance: 1 },
    { isFree: false, point: 6 },
  ],
  [
    'no price',
    { isConsumable: true, itemCategory: 'point', itemAmount: 0, balance: 9 },
    { isFree: false, point: 4 },
  ],
] as const)('the price of a like: %s', (_, item, price) => {
  expect(getLikePrice(item)).toEqual(price);
});

test('a spark may cost nothing', () => {
  expect(getSparkPrice({ isConsumable: true, itemAmount: 0 })).toBe(0);
});
