import { act } from '@testing-library/react-native';

import { userEvent } from '@/core/analytics';
import { createQueryKey } from '@/core/api';
import { initI18n } from '@/core/i18n';
import { removeStored, setStoredString, storeKey } from '@/core/storage';
import { createTestServices } from '@/ui/hooks/__tests__/createTestServices';

import { usePermissionCard } from './usePermissionCard';

jest.mock('@/platform/permissions', () => ({ permissions: {} }));
jest.mock('@/platform/secure-store');

const key = storeKey.notificationPermissionGuideLastClosedDate;
const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();

async function open({ isAgreed, isWanted }: { isAgreed?: boolean; isWanted?: boolean }) {
  const { client, render } = createTestServices({});
  const permissionKey = createQueryKey('NotificationPermission');
  if (isAgreed !== undefined) client.setQueryData(permissionKey, isAgreed);
  if (isWanted !== undefined) {
    client.setQueryData(createQueryKey('UserSetting'), { newMessageConnection: isWanted });
  }
  const card = await render(usePermissionCard);
  await act(async () => undefined);
  return { ...card, grant: () => act(async () => client.setQueryData(permissionKey, true)) };
}

beforeAll(() => initI18n('ko'));
beforeEach(async () => {
  await removeStored(key);
  jest.spyOn(userEvent, 'putUserProperties').mockReturnValue();
});

test.each([
  ['not asked yet', { isWanted: true }, undefined, true],
  ['refused', { isWanted: true, isAgreed: false }, undefined, true],
  ['granted', { isWanted: true, isAgreed: true }, undefined, false],
  ['refused, and not wanted in the app', { isWanted: false, isAgreed: false }, undefined, false],
  ['refused, with unknown settings', { isAgreed: false }, undefined, false],
  ['refused, the card closed this week', { isWanted: true, isAgreed: false }, 6.9, false],
  ['refused, the card closed before', { isWanted: true, isAgreed: false }, 7.1, true],
])('notifications %s', async (_name, facts, closedDaysAgo, isShow) => {
  if (closedDaysAgo) await setStoredString(key, daysAgo(closedDaysAgo));
  const card = await open(facts);
  expect(card.now().isShow).toBe(isShow);
  card.unmount();
});

test('the card goes once notifications are granted, or for a week when it is closed', async () => {
  const facts = { isWanted: true, isAgreed: false };
  const card = await open(facts);
  await card.grant();
  expect(card.now().isShow).toBe(false);
  expect(userEvent.putUserProperties).toHaveBeenLastCalledWith({
    is_agree_notification_permission: true,
  });

  const next = await open(facts);
  await act(async () => next.now().close());
  expect(next.now().isShow).toBe(false);
  expect((await open(facts)).now().isShow).toBe(false);
});
