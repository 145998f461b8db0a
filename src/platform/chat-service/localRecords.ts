/** What the local server's chat sends; the address of each call stands beside its use. */
export type LocalUser = { userId: string; nickname: string; profileUrl: string };

export type LocalMessage = {
  messageId: number;
  createdAt: number;
  text: string;
  sender: LocalUser;
  /** The sending app's name for it; the server's own messages have none. */
  requestId?: string;
};

export type LocalChannel = {
  url: string;
  data: string;
  creator: LocalUser;
  members: LocalUser[];
  createdAt: number;
  lastMessage?: LocalMessage;
  unreadMessageCount: number;
};

/** Lets one socket in as this user. */
export type LocalTicket = { ticket: string; user: LocalUser };

export type LocalPage<Item> = { items: Item[]; hasMore: boolean };

export type LocalEvent =
  | { type: 'changed'; channel: LocalChannel }
  | { type: 'message'; channel: LocalChannel; message: LocalMessage }
  | { type: 'left'; channel: LocalChannel; user: LocalUser };
