import type { SettingType, UserSetting } from '@/core/api/records/setting';

import { isShownOn, wantsNotifications } from './settingRules';

test.each<[string, UserSetting, SettingType, boolean]>([
  ['a missing expiry notice', {}, 'preExpirePoint', true],
  ['an expiry notice that is off', { preExpirePoint: false }, 'preExpirePoint', false],
  ['any other missing field', {}, 'receiveLike', false],
])('%s', (_, setting, type, isOn) => {
  expect(isShownOn(setting, type)).toBe(isOn);
});

test('only what the user has chosen counts as wanted', () => {
  const items = [{ type: 'preExpirePoint' }, { type: 'marketingConsent' }] as const;
  expect(wantsNotifications({ isIntroduceActive: true }, items)).toBe(false);
  expect(wantsNotifications({ marketingConsent: true }, items)).toBe(true);
  expect(wantsNotifications(undefined, items)).toBe(false);
});
