import { useState } from 'react';

import { useChatRoom } from '../state/useChatRoom';

/**
 * Why the server gives back what the chat has cost. Once it has, it no longer says so; but a user who is
 * still here has got no answer, and has to be able to ask again.
 */
export function useRewardType(): string | undefined {
  const { connection } = useChatRoom();
  const type = connection?.reward.type ?? undefined;
  const [lastType, setLastType] = useState(type);
  if (type && type !== lastType) setLastType(type);
  return type ?? (connection?.isRewarded ? lastType : undefined);
}
