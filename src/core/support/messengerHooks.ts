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
