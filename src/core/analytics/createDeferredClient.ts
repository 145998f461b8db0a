import type { AnalyticsClient } from '@/platform/analytics/types';

type Call = (client: AnalyticsClient) => void;

type DeferredClient = AnalyticsClient & {
  init: () => void;
  /** Complete once the service has taken what was sent so far; for callers that forget the user next. */
  flush: () => Promise<void>;
};

/** The first screen comes before what only observes it. */
function whenIdle(task: () => void) {
  if (typeof requestIdleCallback === 'function') requestIdleCallback(task);
  else setTimeout(task);
}

/**
 * A client whose service starts once the app has a moment, at `init` or at the first call. Calls made
 * until then wait and keep their order. Without a service (no key in this build) they go nowhere.
 */
export function createDeferredClient(
  connect: () => Promise<AnalyticsClient | undefined>,
  reportFailure: (error: unknown) => void,
): DeferredClient {
  let waiting: Call[] | undefined = [];
  let client: AnalyticsClient | undefined;
  let starting: Promise<void> | undefined;

  async function start() {
    client = await connect().catch((error: unknown) => {
      reportFailure(error);
      return undefined;
    });
    const calls = waiting ?? [];
    waiting = undefined;
    for (const call of calls) {
      try {
        if (client) call(client);
      } catch (error) {
        reportFailure(error);
      }
    }
  }

  function init() {
    starting ??= new Promise((resolve) => whenIdle(() => resolve(start())));
  }

  async function flush() {
    init();
    await starting;
    await client?.flush?.();
  }

  function send(call: Call) {
    if (waiting) {
      waiting.push(call);
      init();
    } else if (client) {
      call(client);
    }
  }

  return {
    init,
    flush,
    log: (...values) => send(({ log }) => log(...values)),
    logPurchase: (...values) => send(({ logPurchase }) => logPurchase(...values)),
    sendConversion: (...values) => send(({ sendConversion }) => sendConversion(...values)),
    updateUserProperties: (...values) =>
      send(({ updateUserProperties }) => updateUserProperties(...values)),
    putUserProperties: (...values) => send(({ putUserProperties }) => putUserProperties(...values)),
    logout: () => send(({ logout }) => logout()),
  };
}
