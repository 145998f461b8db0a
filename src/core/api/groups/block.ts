/*
 * Sends the user's blocks, of one person by profile or of friends by phone number.
 */
import type { HttpCalls } from '../HttpCalls';
import { repeatable } from '../lostAnswer';
import type { ApiBody } from '../records/common';
import { listsOfMet } from './relation';

/** `path` says where in the app the user blocked the person. */
export type BlockRequest = { targetProfileId: number; path: string };

export type BlockFriendRequest = { originalPhoneNumbers: string[] };

export const getBlockData = (client: HttpCalls) => ({
  // A block whose answer was lost may still have gone through, so `changes` has the lists of
  // people met fetched anew when the call ends in that error.
  postBlock: (request: BlockRequest) =>
    client.post<ApiBody<object>>('/api/mirvo/user/v1/block', request, {
      ...repeatable,
      changes: listsOfMet,
    }),
  postBlockFriend: (request: BlockFriendRequest) =>
    client.post<ApiBody<object>>('/api/mirvo/user/v1/block/friend', request, repeatable),
});
