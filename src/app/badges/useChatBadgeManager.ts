import { useEffect, useEffectEvent } from 'react';

import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import { useChatHome } from '@/features/chat/connection/chatHome';
import { useChatUnreadCount } from '@/features/chat/cache/useChatUnreadCount';

const shortestPollSeconds = 30;
const pollSpread = 31;

/** Differs from phone to phone, so that they don't all ask at once. */
const drawPollMs = () => (Math.floor(Math.random() * pollSpread) + shortestPollSeconds) * 1000;

export function useChatBadgeManager({ enabled = false }: { enabled?: boolean }) {
  const { userId } = useChatHome();
  const { unreadCount, updateUnreadCount, initializeUnreadCount } = useChatUnreadCount();

  const initialize = useEffectEvent(() => void initializeUnreadCount());
  useEffect(() => initialize(), [userId]);
  // Whoever signs in again after a sign-out is still the same chat user, whose total is forgotten.
  useEffect(() => {
    if (enabled) initialize();
  }, [enabled]);

  useAppForegroundBackground({
    enabled,
    onForeground: () => void updateUnreadCount({ context: 'appActive' }),
  });

  const poll = useEffectEvent(
    () => void updateUnreadCount({ context: 'interval', skipCache: true }),
  );
  useEffect(() => {
    if (!enabled) return undefined;
    const timer = setInterval(() => poll(), drawPollMs());
    return () => clearInterval(timer);
  }, [enabled]);

  return { unreadCount, updateUnreadCount };
}
