import type { MiddlewareHandler } from 'hono';
import { setTimeout as wait } from 'node:timers/promises';
import type { Services } from '../services';
import type { SignedIn } from './requests';

const mostCalls = 2000;
const gatewayTimeout = 504;

/** Delays and refusals that a journey has asked for, and the record of what was called. */
export const faults =
  ({ controls, world }: Services): MiddlewareHandler<SignedIn> =>
  async (c, next) => {
    const { method, path } = c.req;
    const fault = controls.faults.find(
      (each) =>
        path.startsWith(each.path) &&
        (each.method === undefined || each.method === method) &&
        (each.times ?? 1) > 0,
    );
    if (fault?.times !== undefined) fault.times -= 1;
    if (fault?.delayMs !== undefined) await wait(fault.delayMs);
    if (fault?.status !== undefined) {
      const content = {
        type: fault.type ?? 'internal_server_error',
        description: fault.description,
      };
      c.res = new Response(JSON.stringify({ status_code: fault.status, content }), {
        status: fault.status,
        headers: { 'content-type': 'application/json' },
      });
    } else {
      await next();
    }
    const { status } = c.res;
    if (fault?.answerLost) c.res = new Response(null, { status: gatewayTimeout });
    controls.calls.push({
      at: world.now(),
      method,
      path,
      status,
      userId: c.get('person')?.id,
    });
    if (controls.calls.length > mostCalls) controls.calls.shift();
  };
