import type { ChatChannel } from '../service/ChatChannel';

/** The last message of each channel that the chat list already knows of, by the channel's url. */
const lastMessageIds = new Map<string, string>();

/** Whether the channel's last message is new; from then on it is known. */
export function noticeNewMessage({ url, lastMessage }: ChatChannel): boolean {
  if (!lastMessage || lastMessageIds.get(url) === lastMessage.id) return false;
  lastMessageIds.set(url, lastMessage.id);
  return true;
}

export const forgetMessage = (channelUrl: string) => void lastMessageIds.delete(channelUrl);
