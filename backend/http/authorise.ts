import type { MiddlewareHandler } from 'hono';
import type { UserState } from '../../src/core/api/records/auth';
import type { Services } from '../services';
import { settlePerson } from '../world/approval';
import { Refusal } from '../refusal';
import type { SignedIn } from './requests';

/** Called by people who have no token yet. */
const openPaths: readonly string[] = [
  '/api/mirvo/auth/v1/phone-verification',
  '/api/mirvo/auth/v1/sign-in',
  '/api/mirvo/auth/v1/sign-up',
  '/api/mirvo/auth/v1/token',
];

/** Where people meet: only for those whose profile is in use. */
const membersOnly = /^\/api\/mirvo\/(chat|match|relation|recommendation|community|tag)\//;
const members: readonly UserState[] = ['active', 'review'];

/** The one place that decides who is calling and whether they may. */
export const authorise =
  ({ sessions, world }: Services): MiddlewareHandler<SignedIn> =>
  async (c, next) => {
    if (!openPaths.includes(c.req.path)) {
      const person = world.people.get(sessions.authorise(c.req.header('authorization')));
      if (person === undefined) throw new Refusal(401, 'unauthorized_token_error');
      settlePerson(world, person);
      if (membersOnly.test(c.req.path) && !members.includes(person.userState)) {
        throw new Refusal(403, 'user_state_invalid_error');
      }
      person.lastActivityAt = world.now();
      c.set('person', person);
    }
    await next();
  };
