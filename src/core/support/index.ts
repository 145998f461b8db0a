export { buildMessengerProfile } from './buildMessengerProfile';
export { channelTalkAtoms } from './channelTalkAtoms';
export {
  ChannelTalkGlobalProvider,
  useChannelTalkGlobalContext,
} from './ChannelTalkGlobalProvider';
export { ChannelTalkWorkflowId } from './ChannelTalkWorkflowId';
export {
  useChannelTalkBoot,
  useMessenger,
  useUser,
  useUserSync,
  useWorkflow,
} from './messengerHooks';
export { useChannelTalkShutdown, useShutdown } from './useChannelTalkShutdown';
