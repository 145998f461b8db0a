import { useEffect, useEffectEvent } from 'react';

import { supportMessenger } from '@/platform/support-messenger';
import type { MessengerProfile } from '@/platform/support-messenger/types';

import { useChannelTalkGlobalContext } from './ChannelTalkGlobalProvider';
import { createMessenger } from './createMessenger';

const useOperations = () => createMessenger(useChannelTalkGlobalContext());

export function useChannelTalkBoot() {
  const { bootIfNotBooted, rebootIfBooted } = useOperations();
  return { bootIfNotBooted, rebootIfBooted };
}

/** Without a member id the messenger starts for a guest. */
export function useMessenger(memberId?: number) {
  const { showMessenger } = useOperations();
  return { show: () => showMessenger(memberId) };
}

export function useWorkflow(memberId?: number) {
  const { showWorkflow } = useOperations();
  return { show: (workflowId: string) => showWorkflow(workflowId, memberId) };
}

export function useUser() {
  const { updateUser, updateLazyUserData } = useOperations();
  return { updateUser, updateLazyUserData };
}

/**
 * Sends the profile whenever the messenger has been shown. The messenger has one listener at a time, so
 * this takes the place of any other.
 */
export function useUserSync(profile: MessengerProfile): void {
  const { updateUser, updateLazyUserData } = useUser();
  const sync = useEffectEvent(async () => {
    await updateUser(profile);
    await updateLazyUserData();
  });
  // Support can talk to somebody it knows less about.
  useEffect(() => supportMessenger.onShow(() => void sync().catch(() => undefined)), []);
}
