import { removeAllStored } from '@/core/storage';

import { refusal } from '../room/__tests__/createTestRoom';
import { keepClaim, keptClaimsOf, sendClaim } from './rewardClaims';

const claim = { chatServerUrl: 'c1', connectionId: 7 };
const other = { chatServerUrl: 'c2', connectionId: 8 };

test('a claim outlives a sign-out and waits for the user whose money it is', async () => {
  keepClaim(1, claim);
  keepClaim(1, claim);
  keepClaim(1, other);
  await removeAllStored();
  expect(keptClaimsOf(2)).toEqual([]);
  expect(keptClaimsOf(1)).toEqual([claim, other]);
});

test.each([
  ['grants', undefined, 0],
  ['has granted before', 'already_done_error', 0],
  ['knows nothing of', 'not_found_error', 0],
  ['answers while it is maintained', 'maintenance', 1],
  ['fails at', 'server_error', 1],
])('a claim that the server %s', async (_, type, kept) => {
  keepClaim(3, claim);
  const post = async () => {
    if (type) throw refusal(type);
  };
  await sendClaim(3, claim, post).catch(() => undefined);
  expect(keptClaimsOf(3)).toHaveLength(kept);
});
