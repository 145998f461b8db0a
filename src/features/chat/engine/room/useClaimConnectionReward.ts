import { useMutation } from '@tanstack/react-query';

import { failureWords } from '@/core/api';

import { useChatGlobalContext } from '../global/useChatGlobalContext';

/** Claims back what opening a chat has cost. */
export function useClaimConnectionReward(onSuccess?: () => void, onError?: (error: Error) => void) {
  const { connectionApis } = useChatGlobalContext();
  return useMutation({
    mutationFn: connectionApis.postConnectionReward,
    meta: failureWords.byCaller,
    onSuccess,
    onError,
  });
}
