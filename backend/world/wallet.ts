/*
 * Keeps each person's points as lots that expire, and decides whether an action is free or costs
 * points. A balance is not stored on the person but summed from the lots. Reading it first empties
 * the lots that are due and writes that into the ledger, so even a read can change the world. Free
 * uses are tried before points, and each change of points leaves a transaction behind.
 */
import type { ConsumableActionType, ConsumableItem } from '../../src/core/api/records/store';
import { notEnoughPoints } from '../refusal';
import type { Person } from './people';
import type { PointLot } from './rows';
import { ledgerTexts, type LedgerEntry } from './seed/ledgerTexts';
import { subscriptionPlans } from './seed/products';
import { day, hour } from './time';
import type { World } from './world';

export const prices: Record<ConsumableActionType, number> = {
  send_like: 4,
  send_special_like: 8,
  open_connection: 8,
  profile_unlock: 2,
  more_nearby_recommendation: 2,
  more_irregular_recommendation: 2,
  change_nickname: 12,
};

/** Gifts expire soon; what was paid for, or given back, lasts as long as the store promises. */
function expiryOf(entry: LedgerEntry, at: number): number {
  // The setters return the new timestamp, which is the result here. A day that the target month
  // lacks runs over: 30 November plus three months is 2 March, or 1 March in a leap year.
  const isGift = entry === 'welcome' || entry === 'rating_reward';
  const date = new Date(at);
  return isGift
    ? date.setUTCMonth(date.getUTCMonth() + 3)
    : date.setUTCFullYear(date.getUTCFullYear() + 5);
}

const lotsOf = (world: World, person: Person) =>
  world.pointLots
    .filter(({ userId, left }) => userId === person.id && left > 0)
    .sort((a, b) => a.expiresAt - b.expiresAt);

/**
 * The balance is summed from the lots at this moment, so change the lots first and record
 * afterwards.
 */
const record = (
  world: World,
  person: Person,
  entry: LedgerEntry,
  increment: number,
  expiresAt?: number,
) =>
  world.transactions.add({
    userId: person.id,
    at: world.now(),
    entry,
    increment,
    balance: lotsOf(world, person).reduce((sum, { left }) => sum + left, 0),
    expiresAt,
  });

function expireLots(world: World, person: Person): void {
  for (const lot of lotsOf(world, person)) {
    // The lots come sorted by expiry, so the first one still valid ends the search. A lot that
    // expires exactly now is already gone.
    if (lot.expiresAt > world.now()) break;
    const { left } = lot;
    lot.left = 0;
    record(world, person, 'expired', -left);
  }
}

/** The lots that still count, the first to expire first. */
export function currentLots(world: World, person: Person): PointLot[] {
  expireLots(world, person);
  return lotsOf(world, person);
}

export const balanceOf = (world: World, person: Person) =>
  currentLots(world, person).reduce((sum, { left }) => sum + left, 0);

export function credit(
  world: World,
  person: Person,
  amount: number,
  entry: LedgerEntry,
  expiresAt = expiryOf(entry, world.now()),
): void {
  // An amount of zero or less leaves neither a lot nor a ledger entry.
  if (amount <= 0) return;
  world.pointLots.add({ userId: person.id, left: amount, expiresAt });
  record(world, person, entry, amount, expiresAt);
}

function subscriptionOf(world: World, person: Person) {
  const { subscription } = person;
  return subscription && subscription.endsAt > world.now()
    ? subscriptionPlans.find(({ id }) => id === subscription.planId)
    : undefined;
}

interface Allowance {
  amount: number;
  /** How long a use counts. */
  period: number;
}

/** What a person may do without biscuits. */
function allowanceFor(
  world: World,
  person: Person,
  action: ConsumableActionType,
): Allowance | undefined {
  const features = subscriptionOf(world, person)?.features;
  if (action === 'send_like') {
    if (person.gender === 'F') return { amount: 1, period: 5 * hour };
    if (features && features.monthlySendLikes > 0)
      return { amount: features.monthlySendLikes, period: 30 * day };
  }
  if (action === 'open_connection') {
    // The plan is looked at before the gender, so a woman with this feature is not held to one
    // opening a day.
    if (features?.ultimateOpenConnection) return { amount: 1, period: 0 };
    if (person.gender === 'F') return { amount: 1, period: day };
  }
  if (action === 'profile_unlock' && features?.ultimateProfileView) return { amount: 1, period: 0 };
  if (action === 'change_nickname') return { amount: 1, period: Infinity };
  return undefined;
}

function freeUsesLeft(world: World, person: Person, action: ConsumableActionType): number {
  const allowance = allowanceFor(world, person, action);
  if (allowance === undefined) return 0;
  // A period of 0 leaves no past use inside the window, so the allowance is never used up.
  // Infinity moves the start to -Infinity, so every use counts and one free change of nickname is
  // all there is.
  const since = world.now() - allowance.period;
  const used = world.freeUses.filter(
    (use) => use.userId === person.id && use.action === action && use.at > since,
  );
  return Math.max(0, allowance.amount - used.length);
}

/** How the next use of a paid action would be paid. */
export function consumableItem(
  world: World,
  person: Person,
  action: ConsumableActionType,
): ConsumableItem {
  const free = freeUsesLeft(world, person, action);
  if (free > 0) {
    const itemAmount = allowanceFor(world, person, action)?.amount;
    // Here the balance counts free uses; below it counts points.
    return { isConsumable: true, itemCategory: 'goods', itemAmount, balance: free };
  }
  const balance = balanceOf(world, person);
  return {
    isConsumable: balance >= prices[action],
    itemCategory: 'point',
    itemAmount: prices[action],
    balance,
  };
}

/** Pays for an action, or refuses it; call it last, when nothing else can refuse the action any more. */
export function charge(
  world: World,
  person: Person,
  action: ConsumableActionType,
): 'free' | 'point' {
  if (freeUsesLeft(world, person, action) > 0) {
    world.freeUses.add({ userId: person.id, action, at: world.now() });
    return 'free';
  }
  const price = prices[action];
  // This call also clears expired lots, so the loop below meets valid ones only. It throws before
  // any lot is touched.
  if (balanceOf(world, person) < price) throw notEnoughPoints();
  let due = price;
  for (const lot of lotsOf(world, person)) {
    // With a price of 8 and lots of 5 and 10, the first gives 5 and the second 3, which leaves 0
    // and 7. Once nothing is due, later lots give 0.
    const taken = Math.min(lot.left, due);
    lot.left -= taken;
    due -= taken;
  }
  record(world, person, action, -price);
  return 'point';
}

export const ledgerText = ({ market }: Person, entry: LedgerEntry) => ledgerTexts[market][entry];
