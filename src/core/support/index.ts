export { buildMessengerProfile } from './buildMessengerProfile';
export { channelTalkAtoms } from './channelTalkAtoms';
export {
  ChannelTalkGlobalProvider,
  useChannelTalkGlobalContext,
} from './ChannelTalkGlobalProvider';
export { ChannelTalkWorkflowId } from './ChannelTalkWorkflowId';
export { createMessenger } from './createMessenger';
export { useChannelTalkShutdown } from './useChannelTalkShutdown';
