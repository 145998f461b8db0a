import { accounts } from '../../backend/accounts';
import type { Account } from '../../backend/accounts';
import { toE164 } from '../../backend/world/phone';
import { personByPhone } from '../../backend/world/world';
import type { RunningApp } from './startApp';

/** The first account that is as wanted. */
export function findAccount(wanted: Partial<Account>): Account {
  const isWanted = (account: Account) =>
    Object.entries(wanted).every(([name, value]) => account[name as keyof Account] === value);
  const account = accounts.find(isWanted);
  if (!account) throw new Error(`No account is ${JSON.stringify(wanted)}`);
  return account;
}

/** The user's record on the server, which journeys may change. */
export function personOf({ backend }: Pick<RunningApp, 'backend'>, { phone, market }: Account) {
  const person = personByPhone(backend.world, toE164(phone, market));
  if (!person) throw new Error(`Nobody has the number ${phone}`);
  return person;
}

export const mainTabs = ({ page }: RunningApp) => page.getByRole('tablist').last();

/**
 * Tells the page that it is seen, or that another window or app covers it. As in a browser the event
 * bubbles: the query cache waits for it at the window, and tries nothing again before.
 */
export const show = ({ page }: RunningApp, state: 'hidden' | 'visible') =>
  page.evaluate((visibilityState) => {
    // After the answer: the app may start anew when it comes back.
    setTimeout(() => {
      Object.defineProperty(document, 'visibilityState', {
        value: visibilityState,
        configurable: true,
      });
      document.dispatchEvent(new Event('visibilitychange', { bubbles: true }));
    });
  }, state);

/** Puts the app aside and comes back to it, as with another app in between. */
export async function leaveAndReturn(app: RunningApp) {
  await show(app, 'hidden');
  await show(app, 'visible');
}
