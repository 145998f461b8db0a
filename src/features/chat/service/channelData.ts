import { isRecord } from './text';

export const ChatChannelState = {
  CONNECTED: 'connected',
  OPEN: 'open',
  DISCONNECTED: 'disconnected',
} as const;
export type ChatChannelState = (typeof ChatChannelState)[keyof typeof ChatChannelState];

export type ChatLikeCategory = 'like' | 'special_like';

/** The server writes ids as numbers or as decimal text. */
type ChannelDataId = string | number;

type ChatChannelDataUser = {
  id?: ChannelDataId;
  nickname?: string;
  /** Chat user id. */
  userId?: string;
  profileId?: ChannelDataId;
};

export type ChatChannelData = {
  /** Chat user id of who opened the chat; empty while nobody has. */
  openUserId: string;
  /** User id of who sent the like; empty when the server doesn't tell. */
  sendLikeUserId: string;
  state: ChatChannelState;
  users?: ChatChannelDataUser[];
  likeCategory: ChatLikeCategory;
  likeMessage: string;
  expirationDate?: string;
};

const states: Partial<Record<string, ChatChannelState>> = {
  N: ChatChannelState.CONNECTED,
  connected: ChatChannelState.CONNECTED,
  O: ChatChannelState.OPEN,
  open: ChatChannelState.OPEN,
};

const toText = (value: unknown) => (typeof value === 'string' ? value : undefined);

const toId = (value: unknown): ChannelDataId | undefined =>
  typeof value === 'string' || typeof value === 'number' ? value : undefined;

const toIdText = (value: unknown) => toId(value)?.toString();

function readLikeCategory({ likeCategory, is_special }: Record<string, unknown>): ChatLikeCategory {
  if (likeCategory === 'like' || likeCategory === 'special_like') return likeCategory;
  return is_special === 'Y' ? 'special_like' : 'like';
}

function readUser({ id, nickname, userId, profileId }: Record<string, unknown>) {
  return {
    id: toId(id),
    nickname: toText(nickname),
    userId: toText(userId),
    profileId: toId(profileId) ?? toId(id),
  };
}

/** What the app's server has written into a channel; nothing when it isn't a record. */
export function convertChatChannelData(text: string): ChatChannelData | undefined {
  let record: unknown;
  try {
    record = JSON.parse(text);
  } catch {
    return undefined;
  }
  if (!isRecord(record)) return undefined;

  const users = Array.isArray(record.users) ? record.users.filter(isRecord) : undefined;
  const liker = users?.find(({ type }) => type === 'send_like');
  return {
    openUserId: toIdText(record.open_user) ?? '',
    sendLikeUserId: toIdText(record.sendLikeUserId) ?? toIdText(liker?.id) ?? '',
    state: states[String(record.state)] ?? ChatChannelState.DISCONNECTED,
    users: users?.map(readUser),
    likeCategory: readLikeCategory(record),
    likeMessage: toText(record.likeMessage) ?? '',
    expirationDate: toText(record.expirationDate),
  };
}
