import { Typography } from '@/ui/components/Typography';

import { getPartnerUser } from '../service/getPartnerUser';
import { type ChatChannel } from '../service/ChatChannel';

export const ChatListNicknameSlot = ({ channel }: { channel: ChatChannel }) => (
  <Typography variant="bigBody1B" numberOfLines={1}>
    {getPartnerUser(channel).nickname}
  </Typography>
);
