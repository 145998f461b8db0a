import type { Account } from '../../backend/accounts';
import { toE164 } from '../../backend/world/phone';
import { balanceOf } from '../../backend/world/wallet';
import { personByPhone } from '../../backend/world/world';
import type { Market } from '../../src/core/api/records/common';
import type { ServiceChannel } from '../../src/platform/chat-service/types';
import { until } from '../support/expect';
import type { AppOptions, RunningApp } from '../support/startApp';
import { textsOf } from '../support/texts';
import type { WriteName } from './writeNames';

/** Method and start of the path. */
type Call = `${'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'} /${string}`;

/** One thing that the user asks for. The server does it, and its answer gets lost on the way. */
export type Write = {
  call: Call;
  /** The way there, on which nothing is lost yet. */
  reach?: () => Promise<unknown>;
  press: () => Promise<unknown>;
  /**
   * How the user asks again after having read of the failure. Until then every answer of `call`, and of
   * the call that looks it up, is lost. Without it only the first one is, and the app copes by itself.
   */
  pressAgain?: () => Promise<unknown>;
  lookUp?: Call;
  /** What the user reads of the failure, where it isn't one of the usual texts. */
  failure?: string;
  /** What the user sees in the end. */
  ends: () => Promise<unknown>;
  /** How many of it the server has. */
  count: () => number;
  price?: number;
};

/**
 * A write that users reach in several ways is told apart by a few words behind its name. Chats are written to
 * through a service of their own, which the local server stands in for.
 */
type Key = WriteName | `${WriteName}: ${string}` | `chatService.${keyof ServiceChannel}`;

/** What one user does after another, in an app and a world of their own. */
export type Chapter<Name extends Key = Key> = {
  name: string;
  /** Both when not given. */
  markets?: readonly Market[];
  who: (market: Market) => Account;
  /** By default the app opens with the session of that user. */
  start?: (account: Account) => AppOptions;
  writes: (app: RunningApp, account: Account) => Promise<{ [Each in Name]?: Write }>;
};

export const chapter = <Name extends Key>(written: Chapter<Name>) => written;

const faultOf = (call: Call) => {
  const [method = '', path = ''] = call.split(' ');
  return { method, path, answerLost: true };
};

/** For `pressAgain` where nothing is left to press: the app has asked meanwhile, and shows that it is done. */
export const seesThatItIsDone = () => Promise.resolve();

/** The server has to have each of them once in the end, and to have taken its price once. */
export async function loseAnswers(
  app: RunningApp,
  account: Account,
  writes: Partial<Record<string, Write>>,
) {
  const { backend, page } = app;
  const { controls, world } = backend;
  const text = textsOf(account.market);
  const balance = () => {
    const person = personByPhone(world, toE164(account.phone, account.market));
    return person ? balanceOf(world, person) : 0;
  };
  const usualFailure = page
    .getByText(text('일시적인 오류가 발생했어요'))
    .or(page.getByText(text('잠시 후 다시 시도해주세요')));

  for (const [name, write] of Object.entries(writes)) {
    if (!write) continue;
    const { call, reach, press, pressAgain, lookUp, failure, ends, count, price = 0 } = write;
    const lost = faultOf(call);
    const failureText = (failure === undefined ? usualFailure : page.getByText(failure)).first();
    try {
      await reach?.();
      // What the user still reads of the last failure says nothing of this one.
      await failureText.waitFor({ state: 'detached' });
      const before = { count: count(), balance: balance() };
      const { length: callsBefore } = controls.calls;
      const wasLost = () =>
        controls.calls
          .slice(callsBefore)
          .some(({ method, path }) => method === lost.method && path.startsWith(lost.path));
      controls.faults = pressAgain
        ? [lost, ...(lookUp ? [faultOf(lookUp)] : [])]
        : [{ ...lost, times: 1 }];
      await press();
      await until('an answer is lost', wasLost);
      if (pressAgain) {
        await failureText.waitFor();
        controls.faults = [];
        await pressAgain();
      }
      await ends();
      const made = count() - before.count;
      if (made !== 1) throw new Error(`The server has it ${made} times`);
      const paid = before.balance - balance();
      if (paid !== price) throw new Error(`It has cost ${paid}, not ${price}`);
    } catch (error) {
      throw new Error(`${name}: ${String(error)}`, { cause: error });
    }
    controls.faults = [];
  }
}

export type NamesIn<Written> = Written extends Chapter<infer Name> ? Name : never;
