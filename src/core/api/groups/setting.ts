/*
 * Reads and changes the user's settings, notification token and information agreement. All the
 * writes set a value, so they may be repeated.
 */
import type { HttpCalls } from '../HttpCalls';
import { repeatable, repeating } from '../lostAnswer';
import type { ApiBody, EmptyRecord } from '../records/common';
import type {
  AccountSetting,
  InformationAgreement,
  SettingChange,
  UserSetting,
} from '../records/setting';

const path = '/api/mirvo/user/v1';

export const getSettingData = (client: HttpCalls) => ({
  getSetting: () => client.get<ApiBody<UserSetting>>(`${path}/setting`),
  // Saves of one switch wait for each other, while different switches go out side by side.
  // "notificationOff" has no `setsOnly`, so it waits for all earlier saves and later ones wait for
  // it.
  putSetting: (body: SettingChange) =>
    client.put<ApiBody<UserSetting>>(`${path}/setting`, body, {
      ...repeating,
      changes: ['UserSetting'],
      setsOnly: body.type === 'notificationOff' ? undefined : body.type,
    }),
  getAccountSetting: () => client.get<ApiBody<AccountSetting>>(`${path}/profile/setting/account`),
  putNotificationToken: (notificationToken: string) =>
    client.put<ApiBody<EmptyRecord>>(
      `${path}/setting/notification-token`,
      { notificationToken },
      repeatable,
    ),
  putInformationAgreement: (body: InformationAgreement) =>
    client.put<ApiBody<EmptyRecord>>(`${path}/information-agreement`, body, repeatable),
});
