import { Hono } from 'hono';
import * as v from 'valibot';
import { notFound } from '../refusal';
import { readBody } from '../http/requests';
import type { Services } from '../services';
import { marketOfPhone, toE164 } from '../world/phone';
import { credit } from '../world/wallet';
import { personByPhone } from '../world/world';

const messageType = v.picklist([
  'service_block',
  'service_block_cancel',
  'alert',
  'image_rejection',
  'image_required',
  'liveness_force',
  'completed_mission',
  'identity_verification_failed',
  'image_comparison_failed',
  'identity_verification_success',
]);
const reviewState = v.picklist([
  'not_set',
  'liveness_image_server_request',
  'liveness_image_requested',
  'liveness_image_rejected',
]);
const userState = v.picklist([
  'sign_up_progressing',
  'active',
  'review',
  'suspended',
  'delete_pending',
]);

/** A user by id, or by a phone number as it is typed ("010-…") or in E.164 form. */
const who = { userId: v.optional(v.number()), phone: v.optional(v.string()) };

const fault = v.object({
  method: v.optional(v.string()),
  path: v.string(),
  delayMs: v.optional(v.number()),
  status: v.optional(v.number()),
  type: v.optional(v.string()),
  description: v.optional(v.string()),
  answerLost: v.optional(v.boolean()),
  times: v.optional(v.number()),
});

const settings = v.object({
  maintenance: v.optional(
    v.object({ inMaintenance: v.boolean(), description: v.optional(v.string()) }),
  ),
  minimumVersion: v.optional(v.string()),
  webVersion: v.optional(v.string()),
  otaPolicy: v.optional(
    v.object({
      skip: v.boolean(),
      recheckAfterMs: v.optional(v.number()),
      timeoutMs: v.optional(v.number()),
    }),
  ),
  geoCountry: v.optional(v.picklist(['KR', 'JP'])),
  promotions: v.optional(v.array(v.picklist(['KR', 'JP']))),
  refuseRefresh: v.optional(v.nullable(v.string())),
  faults: v.optional(v.array(fault)),
});

/** For whoever tries the app by hand: what none of its users could do. Journeys hold the server itself. */
export function controlRoutes({ world, sessions, controls }: Services) {
  const routes = new Hono();

  const find = ({ userId, phone = '' }: { userId?: number; phone?: string }) => {
    const e164 = phone.startsWith('+')
      ? phone
      : toE164(phone, phone.startsWith('080') ? 'JP' : 'KR');
    const person = userId === undefined ? personByPhone(world, e164) : world.people.get(userId);
    if (person === undefined) throw notFound();
    return person;
  };

  routes.post('/settings', async (c) => {
    const { refuseRefresh, ...changes } = await readBody(c, settings);
    Object.assign(controls, changes);
    if (refuseRefresh !== undefined) controls.refuseRefresh = refuseRefresh ?? undefined;
    return c.json({ data: {} });
  });

  routes.post('/expire-access-tokens', (c) => {
    sessions.expireAccessTokens();
    return c.json({ data: {} });
  });

  /** Signs in as anybody, so that other people can be let act through the app's own calls. */
  routes.post('/session', async (c) => {
    const person = find(await readBody(c, v.object(who)));
    const { id, profileId, phone, userState: state } = person;
    return c.json({
      data: {
        ...sessions.start(id),
        userId: id,
        profileId,
        userState: state,
        country: marketOfPhone(phone),
      },
    });
  });

  routes.post('/user', async (c) => {
    const body = await readBody(
      c,
      v.object({
        ...who,
        userState: v.optional(userState),
        reviewState: v.optional(reviewState),
        points: v.optional(v.number()),
        boardBan: v.optional(
          v.nullable(v.object({ until: v.string(), reasonType: v.string(), reason: v.string() })),
        ),
        identityVerification: v.optional(
          v.picklist(['verified', 'processing', 'not_verified', 'rejected']),
        ),
      }),
    );
    const person = find(body);
    if (body.userState !== undefined) {
      person.userState = body.userState;
      delete person.reviewEndsAt;
    }
    if (body.reviewState !== undefined) person.reviewState = body.reviewState;
    if (body.identityVerification !== undefined)
      person.identityVerification = body.identityVerification;
    if (body.boardBan !== undefined) {
      person.boardBan = body.boardBan
        ? { ...body.boardBan, until: Date.parse(body.boardBan.until) }
        : undefined;
    }
    if (body.points !== undefined) {
      for (const lot of world.pointLots.filter(({ userId }) => userId === person.id)) lot.left = 0;
      credit(world, person, body.points, 'purchase');
    }
    return c.json({ data: {} });
  });

  routes.post('/message', async (c) => {
    const body = await readBody(
      c,
      v.object({ ...who, type: messageType, descriptions: v.optional(v.array(v.string()), []) }),
    );
    const message = world.messages.add({
      userId: find(body).id,
      type: body.type,
      descriptions: body.descriptions,
    });
    return c.json({ data: { id: message.id } });
  });

  routes.get('/calls', (c) => c.json({ data: controls.calls }));
  routes.delete('/calls', (c) => {
    controls.calls = [];
    return c.json({ data: {} });
  });

  return routes;
}
