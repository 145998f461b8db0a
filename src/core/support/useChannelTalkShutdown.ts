import { supportMessenger } from '@/platform/support-messenger';

const shutdown = () => supportMessenger.shutdown();

/** Ends the messenger's session; the next opening starts it for the user of that moment. */
export const useChannelTalkShutdown = () => ({ shutdown });
