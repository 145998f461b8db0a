import { Hono } from 'hono';
import * as v from 'valibot';
import type { AccountSetting, SettingType } from '../../src/core/api/records/setting';
import { alreadyDone } from '../refusal';
import { readBody, type SignedIn } from '../http/requests';
import type { Services } from '../services';
import { defaultSettings, type Person } from '../world/people';
import { toNational } from '../world/phone';
import { day, serverTime } from '../world/time';

const settingTypes = Object.keys(defaultSettings) as SettingType[];
const change = v.object({
  type: v.picklist([...settingTypes, 'notificationOff']),
  value: v.boolean(),
});

/** Settings that are no notifications and stay as they are when all notifications are switched off. */
const notNotifications: readonly SettingType[] = ['syncLocation'];

const deletionDelay = 7 * day;

export function settingRoutes({ world }: Services) {
  const routes = new Hono<SignedIn>();

  function set({ settings }: Person, type: SettingType, value: boolean) {
    if (type === 'marketingConsent' && settings[type] !== value)
      settings.marketingConsentUpdateDate = serverTime(world.now());
    settings[type] = value;
  }

  routes.get('/setting', (c) => c.json({ data: c.get('person').settings }));

  routes.put('/setting', async (c) => {
    const { type, value } = await readBody(c, change);
    const person = c.get('person');
    const types =
      type === 'notificationOff'
        ? settingTypes.filter((each) => !notNotifications.includes(each))
        : [type];
    for (const each of types) set(person, each, type !== 'notificationOff' && value);
    return c.json({ data: person.settings });
  });

  routes.put('/setting/notification-token', async (c) => {
    const { notificationToken } = await readBody(c, v.object({ notificationToken: v.string() }));
    c.get('person').notificationToken = notificationToken;
    return c.json({ data: {} });
  });

  routes.get('/profile/setting/account', (c) => {
    const { id, phone, property } = c.get('person');
    return c.json({
      data: {
        userId: id,
        phoneNumber: toNational(phone),
        email: property.email,
      } satisfies AccountSetting,
    });
  });

  routes.put('/information-agreement', async (c) => {
    const body = await readBody(c, v.record(v.string(), v.unknown()));
    if (typeof body.marketingConsent === 'boolean')
      set(c.get('person'), 'marketingConsent', body.marketingConsent);
    return c.json({ data: {} });
  });

  routes.post('/delete', async (c) => {
    await readBody(c, v.record(v.string(), v.unknown()));
    const person = c.get('person');
    if (person.userState !== 'delete_pending') person.stateBeforeDeletion = person.userState;
    person.userState = 'delete_pending';
    person.deletionAt = world.now() + deletionDelay;
    return c.json({
      data: { userState: person.userState, userStateMeta: serverTime(person.deletionAt) },
    });
  });

  routes.post('/delete/cancel', (c) => {
    const person = c.get('person');
    if (person.userState !== 'delete_pending') throw alreadyDone();
    person.userState = person.stateBeforeDeletion ?? 'active';
    delete person.deletionAt;
    return c.json({ data: { state: person.userState } });
  });

  return routes;
}
