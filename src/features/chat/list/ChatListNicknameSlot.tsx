import { Typography } from '@/ui/components/Typography';

import { parseChatListItemSlot, type SendBirdChatChannel } from '../engine';

export const ChatListNicknameSlot = ({ channel }: { channel: SendBirdChatChannel }) => (
  <Typography variant="bigBody1B" numberOfLines={1}>
    {parseChatListItemSlot(channel).nickname}
  </Typography>
);
