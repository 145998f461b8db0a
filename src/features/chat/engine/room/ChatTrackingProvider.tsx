import { createContext, useContext, type PropsWithChildren } from 'react';

import { DevError } from '@/core/errors';

import type { ChatRoomState } from './useChatRoom';

type ChatTrackingContext = Pick<
  ChatRoomState,
  'channel' | 'connection' | 'partnerUser' | 'chatProfile'
>;

export type ChatEventHandler = (
  name: 'send_message' | 'receive_message',
  screen: string,
  props: { count: number },
  context: ChatTrackingContext,
) => void | Promise<void>;

const TrackingContext = createContext<ChatEventHandler | undefined>(undefined);

type ChatTrackingProviderProps = PropsWithChildren<{ handleEvent: ChatEventHandler }>;

/** Hands what happens in a chat to the app's analytics. */
export const ChatTrackingProvider = ({ handleEvent, children }: ChatTrackingProviderProps) => (
  <TrackingContext value={handleEvent}>{children}</TrackingContext>
);

export function useChatTracking() {
  const handleEvent = useContext(TrackingContext);
  if (!handleEvent)
    throw new DevError('useChatTracking must be used within a ChatTrackingProvider');
  const track = (...event: Parameters<ChatEventHandler>) => void handleEvent(...event);
  return { track };
}
