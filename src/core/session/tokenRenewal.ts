import { logSessionEvent } from '@/core/analytics/logSessionEvent';
import { describeError } from '@/core/api';
import type { ApiClient } from '@/core/api';

import type { RenewedTokens } from './renewTokens';
import type { SessionStore } from './sessionStore';
import { isSessionRefused } from './tokenCall';

type RenewalParts = {
  client: Pick<ApiClient, 'addEventListener' | 'flush' | 'setState' | 'setTokens' | 'state'>;
  session: SessionStore;
  requestTokens: (refreshToken: string) => Promise<RenewedTokens>;
  /** The server doesn't renew this session any more. */
  onRefused: () => void;
};

/** "unavailable": the session stays as it is, and the next call that needs new tokens asks again. */
type Outcome = 'renewed' | 'refused' | 'unavailable';

/** Sessions whose tokens are being renewed. A refresh token works once: no second call may use it. */
const renewing = new WeakSet<SessionStore>();

/**
 * Keeps the client's token and call state equal to the session's, and renews the tokens whenever
 * either of the two turns "refreshing". Answers the step that ends this; a renewal on its way still
 * finishes then, because calls wait for it.
 */
export function startTokenRenewal({ client, session, requestTokens, onRefused }: RenewalParts) {
  /** Signing out takes a moment, in which further calls fail: the user is told once. */
  let refusedToken: string | undefined;

  async function renew(): Promise<Outcome> {
    const { refreshToken } = session.get();
    if (!refreshToken || refreshToken === refusedToken) return 'unavailable';
    const isStillHeld = () => session.get().refreshToken === refreshToken;

    logSessionEvent('refresh_token_req');
    try {
      const { isStored, userState, ...tokens } = await requestTokens(refreshToken);
      if (isStillHeld()) {
        session.store(
          { accessToken: tokens.accessToken, refreshToken: tokens.refreshToken },
          { isStored },
        );
      }
      logSessionEvent('refresh_token_res', { userState });
    } catch (error) {
      logSessionEvent('refresh_token_err', { error: describeError(error) });
      if (isStillHeld()) {
        if (!isSessionRefused(error)) return 'unavailable';
        refusedToken = refreshToken;
        return 'refused';
      }
    }
    // Meanwhile the user may have signed out, or a web page may have handed over newer tokens: what
    // the server says about the old ones then decides nothing.
    return session.get().accessToken ? 'renewed' : 'unavailable';
  }

  async function runCycle() {
    renewing.add(session);
    const outcome = await renew();
    renewing.delete(session);
    client.setState('idle');
    session.changeState('idle');
    // Not as a consequence of the change of state: a call that no cycle flushes would wait for ever.
    client.flush(outcome === 'renewed' ? 'retry' : 'cancel');
    if (outcome === 'refused') onRefused();
  }

  function follow() {
    const { accessToken, state } = session.get();
    client.setTokens(accessToken);
    client.setState(state);
    if (state === 'refreshing' && !renewing.has(session)) void runCycle();
  }

  // A call may have met an expired token before anybody listened.
  if (client.state === 'refreshing') session.changeState('refreshing');
  follow();
  const fromClient = client.addEventListener('onChangeState', ({ state }) =>
    session.changeState(state),
  );
  const endFollowing = session.subscribe(follow);

  return () => {
    fromClient.remove();
    endFollowing();
  };
}
