import { translate } from '@/core/i18n';

import { timeAgo } from '../parts/dateTexts';
import { calcRemainTime, isExpired, isHardDeleteStarted } from '../parts/remainTime';
import type { ChatChannel } from '../service/ChatChannel';

type StatusReader = {
  /** Only men are told when a connection ends. */
  isMan: boolean;
  isIdentityVerified: boolean;
};

type Chat = Pick<ChatChannel, 'memberCount' | 'createdAt' | 'lastMessage' | 'data'>;

const flatten = (text: string) =>
  text
    .split(/\r\n|\r|\n/)
    .map((line) => line.trim())
    .filter(Boolean)
    .join(' ');

function describeConnection(expirationDate: string): string {
  const remain = calcRemainTime(expirationDate);
  const { days, hours, minutes } = remain;
  const connectedFor = (left: string) => `${translate('연결됨.t')}･${left}`;
  if (isExpired(remain)) return translate('연결 종료.t');
  if (days >= 2) return connectedFor(translate('{{value}}일 남음.t', { value: days }));
  if (hours >= 1) return connectedFor(translate('{{value}}시간 남음.t', { value: hours }));
  if (minutes >= 1) return connectedFor(translate('{{value}}분 남음.t', { value: minutes }));
  return translate('잠시 후 연결이 종료돼요.t');
}

/** What the list says below a friend's name. */
export function getStatusLine(
  { memberCount, createdAt, lastMessage, data }: Chat,
  { isMan, isIdentityVerified }: StatusReader,
): string {
  if (memberCount < 2) return translate('대화 종료.t');
  // Only old messages can be missing, and whoever had some could talk.
  const isEmptied = !lastMessage && isHardDeleteStarted();
  if (lastMessage?.type === 'open' || isEmptied) return translate('대화가 가능해요.t');
  if (lastMessage?.type === 'body' && lastMessage.content) {
    return isIdentityVerified
      ? flatten(lastMessage.content)
      : translate('상대가 메시지를 보냈어요.t');
  }
  if (isMan && data?.expirationDate) return describeConnection(data.expirationDate);
  return `${timeAgo(createdAt)} ${translate('친구가 되었어요.t')}`;
}

/** Whether the chat is past: the partner has left, or a man has let its time run out. */
export const isPast = ({ memberCount, data }: Chat, { isMan }: Pick<StatusReader, 'isMan'>) =>
  memberCount < 2 ||
  (isMan && Boolean(data?.expirationDate) && isExpired(calcRemainTime(data?.expirationDate)));
