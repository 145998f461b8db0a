import type { ChatChannel } from '../../service/ChatChannel';
import { calcRemainTime, isExpired } from '../remainTime';

/** The ring shows from so many days before the end. */
export const RING_DAYS = 2;

type Chat = Pick<ChatChannel, 'memberCount' | 'state' | 'data'>;

/** How a partner's photo shows; "gone" stands for a connection that is over for the user. */
export function chooseAvatarLook({ memberCount, state, data }: Chat, isMan: boolean) {
  if (memberCount < 2) return 'gone';
  if (!isMan || state !== 'connected') return 'photo';
  const remain = calcRemainTime(data?.expirationDate);
  if (isExpired(remain)) return 'gone';
  return remain.days < RING_DAYS ? 'ring' : 'photo';
}
