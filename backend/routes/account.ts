import { Hono } from 'hono';
import * as v from 'valibot';
import type { PersonalityTestTag } from '../../src/core/api/records/person';
import type { CustomerInformation } from '../../src/core/api/records/setting';
import { Refusal, invalidRequest } from '../refusal';
import { readBody, readId, type SignedIn } from '../http/requests';
import type { Services } from '../services';
import { toE164 } from '../world/phone';
import { block } from '../world/relations';
import { profileResources } from '../world/seed/resource';
import { shownPerson } from '../world/world';

const report = v.object({
  targetUserId: v.number(),
  targetProfileId: v.number(),
  path: v.nullish(v.string()),
  type: v.literal('user'),
  reason: v.string(),
  customReason: v.nullish(v.string()),
});

/** What a biscuit costs on average, in the currency of each market. */
const pointValue = { KR: 110, JP: 12 };

/** Reports, blocks, test results and what customer support sees of an account. */
export function accountRoutes({ world }: Services) {
  const routes = new Hono<SignedIn>();

  routes.post('/user/v1/report', async (c) => {
    const { targetProfileId, reason } = await readBody(c, report);
    const person = c.get('person');
    const target = shownPerson(world, targetProfileId);
    if (target.id === person.id) throw invalidRequest();
    const isReported = ({ userId, targetUserId }: { userId: number; targetUserId: number }) =>
      userId === person.id && targetUserId === target.id;
    if (world.reports.find(isReported)) throw new Refusal(400, 'duplicate_error');
    world.reports.add({ userId: person.id, targetUserId: target.id, at: world.now(), reason });
    return c.json({ data: {} });
  });

  routes.post('/user/v1/block', async (c) => {
    const { targetProfileId } = await readBody(c, v.object({ targetProfileId: v.number() }));
    block(world, c.get('person'), shownPerson(world, targetProfileId));
    return c.json({ data: {} });
  });

  routes.post('/user/v1/block/friend', async (c) => {
    const { originalPhoneNumbers } = await readBody(
      c,
      v.object({ originalPhoneNumbers: v.array(v.string()) }),
    );
    const person = c.get('person');
    const phones = originalPhoneNumbers.map((phone) =>
      phone.trim().startsWith('+') ? `+${phone.replace(/\D/g, '')}` : toE164(phone, person.market),
    );
    person.blockedPhones = [...new Set([...person.blockedPhones, ...phones])];
    return c.json({ data: {} });
  });

  routes.get('/user/v1/cx-information', (c) => {
    const { purchases, market } = c.get('person');
    const points = purchases.reduce((sum, amount) => sum + amount, 0);
    return c.json({
      data: {
        purchaseCount: purchases.length,
        purchaseAmount: points * pointValue[market],
      } satisfies CustomerInformation,
    });
  });

  // The web page has looked into the camera; nobody compares faces here.
  routes.post('/user/v1/liveness', async (c) => {
    await readBody(c, v.object({ width: v.pipe(v.number(), v.minValue(1)), height: v.number() }));
    const person = c.get('person');
    const others = person.verification.filter(({ category }) => category !== 'liveness_image');
    person.verification = [...others, { category: 'liveness_image', state: 'confirm' }];
    if (person.userState === 'suspended' && person.reviewState?.startsWith('liveness')) {
      person.userState = 'active';
      delete person.reviewState;
    }
    return c.json({ data: {} });
  });

  routes.post('/personality-test/v1', async (c) => {
    const { personalityTestDetailName } = await readBody(
      c,
      v.object({ personalityTestDetailName: v.string() }),
    );
    const person = c.get('person');
    const { market, property } = person;
    const details = Object.values(profileResources[market].personalityTestDetail ?? {});
    const detail = details.find(({ name }) => name === personalityTestDetailName);
    if (detail === undefined) throw invalidRequest('unknown result');
    const { personalityTestId } = detail;
    const result = {
      personalityTestId,
      personalityTestDetailId: detail.id,
      personalityTestResultId: detail.id,
    };
    const withResult = (tags: readonly PersonalityTestTag[]) => [
      ...tags.filter((tag) => tag.personalityTestId !== personalityTestId),
      result,
    ];
    person.testResults = withResult(person.testResults);
    property.personalityTestTags = withResult(property.personalityTestTags ?? []);
    return c.json({ data: {} });
  });

  routes.get('/personality-test/v1/profile/:profileId', (c) => {
    const person = shownPerson(world, readId(c, 'profileId'));
    const isOwn = person === c.get('person');
    const results = isOwn ? person.testResults : (person.property.personalityTestTags ?? []);
    return c.json({
      data: results.map((tag) => ({
        id: tag.personalityTestResultId,
        personalityTestId: tag.personalityTestId,
        personalityTestDetailId: tag.personalityTestDetailId,
      })),
    });
  });

  routes.get('/configuration/business/feature-flag', (c) => c.json({ data: {} }));
  routes.get('/configuration/v2/ab-test', (c) => c.json({ data: {} }));

  routes.get('/data-analysis/v1/user-property', (c) => {
    const { id, gender, market, userState } = c.get('person');
    return c.json({ data: { userId: id, gender, country: market, userState } });
  });

  return routes;
}
