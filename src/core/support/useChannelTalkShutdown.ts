import { supportMessenger } from '@/platform/support-messenger';

const shutdown = () => supportMessenger.shutdown();

/** Ends the messenger's session; the next opening starts it for the user of that moment. */
export const useShutdown = () => ({ shutdown });

/** The name by which signing out knows it. */
export const useChannelTalkShutdown = useShutdown;
