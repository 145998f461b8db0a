import { getErrorType } from '@/core/api';
import type { RewardClaim } from '@/core/api/groups/connection';
import type { ConnectionRecord } from '@/core/api/records/relation';
import { storeKey } from '@/core/storage';
import { deviceStorage } from '@/platform/storage';

/** A claim ends its chat, so it waits while the user may still be in there, and may want to stay. */
type KeptClaim = RewardClaim & { isLeavingUnclear?: boolean };

/** Refunds that the server hasn't taken yet, by whom they belong to. */
type KeptClaims = Partial<Record<number, KeptClaim[]>>;

function read(): KeptClaims {
  try {
    return JSON.parse(deviceStorage.get(storeKey.unclaimedChatRewards) ?? '{}') as KeptClaims;
  } catch {
    return {};
  }
}

export const keptClaimsOf = (userId: number): KeptClaim[] => read()[userId] ?? [];

function change(userId: number, edit: (claims: KeptClaim[]) => KeptClaim[]): void {
  const claims = { ...read(), [userId]: edit(keptClaimsOf(userId)) };
  try {
    deviceStorage.set(storeKey.unclaimedChatRewards, JSON.stringify(claims));
  } catch {
    // On a full device the claim lives as long as the chat's screen.
  }
}

const others = ({ connectionId }: RewardClaim, claims: KeptClaim[]) =>
  claims.filter((claim) => claim.connectionId !== connectionId);

export const keepClaim = (userId: number, claim: KeptClaim) =>
  change(userId, (claims) => [...others(claim, claims), claim]);

export const forgetClaim = (userId: number, claim: RewardClaim) =>
  change(userId, (claims) => others(claim, claims));

/** Whether the server would grant a claim now, or has granted one whose answer was lost. */
export async function hasReward(
  channelUrl: string,
  get: (channelUrl: string) => Promise<{ data: ConnectionRecord }>,
): Promise<boolean> {
  try {
    const { reward, isRewarded } = (await get(channelUrl)).data;
    return Boolean(reward.type) || isRewarded;
  } catch (error) {
    if (getErrorType(error) === 'not_found_error') return false;
    throw error;
  }
}

/** Sends a kept claim. It stays kept until the server has granted it, now or before, or knows of none. */
export async function sendClaim(
  userId: number,
  claim: RewardClaim,
  post: (claim: RewardClaim) => Promise<unknown>,
): Promise<void> {
  try {
    await post(claim);
  } catch (error) {
    const type = getErrorType(error);
    if (type === 'not_found_error') forgetClaim(userId, claim);
    if (type !== 'already_done_error') throw error;
  }
  forgetClaim(userId, claim);
}
