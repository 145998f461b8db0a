import { createContext, useContext } from 'react';

/** The support messenger's provider serves it; without one there is nothing to shut down. */
export type ChannelTalkShutdown = { shutdown: () => void | Promise<void> };

export const ChannelTalkShutdownContext = createContext<ChannelTalkShutdown>({
  shutdown: () => undefined,
});

export const useChannelTalkShutdown = () => useContext(ChannelTalkShutdownContext);
