import { Hono } from 'hono';
import * as v from 'valibot';
import type { AccountSetting, UserSetting } from '../../src/core/api/records/setting';
import { alreadyDone } from '../refusal';
import { readBody, type SignedIn } from '../http/requests';
import type { Services } from '../services';
import { defaultSettings } from '../world/people';
import { toNational } from '../world/phone';
import { day, serverTime } from '../world/time';

const settingTypes = Object.keys(defaultSettings) as (keyof UserSetting)[];
const change = v.object({
  type: v.picklist([...settingTypes, 'notificationOff']),
  value: v.boolean(),
});

/** Settings that are no notifications and stay as they are when all notifications are switched off. */
const notNotifications: readonly (keyof UserSetting)[] = ['syncLocation'];

const deletionDelay = 7 * day;

export function settingRoutes({ world }: Services) {
  const routes = new Hono<SignedIn>();

  routes.get('/setting', (c) => c.json({ data: c.get('person').settings }));

  routes.put('/setting', async (c) => {
    const { type, value } = await readBody(c, change);
    const { settings } = c.get('person');
    if (type === 'notificationOff') {
      for (const each of settingTypes) if (!notNotifications.includes(each)) settings[each] = false;
    } else {
      settings[type] = value;
    }
    return c.json({ data: settings });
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
      c.get('person').settings.marketingConsent = body.marketingConsent;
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
