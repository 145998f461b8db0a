export { buildMessengerProfile } from './buildMessengerProfile';
export { channelTalkAtoms } from './channelTalkAtoms';
export { ChannelTalkGlobalProvider } from './ChannelTalkGlobalProvider';
export { ChannelTalkWorkflowId } from './ChannelTalkWorkflowId';
export { useChannelTalkBoot, useMessenger, useUser, useWorkflow } from './messengerHooks';
