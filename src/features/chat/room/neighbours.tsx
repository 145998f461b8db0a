/** What the rest of chat gives to the room. Pieces that aren't built yet draw nothing, or a plain photo. */
import { ProfileAvatar } from '@/ui/components/ProfileAvatar';
import { useChatRoom, type ChatListMessage, type SendBirdChatChannel } from '../package';
import type { OpenProfile } from './ChatRoomContainer';

export const ChatProgressProfileAvatar = ({
  size,
}: {
  channel: SendBirdChatChannel;
  size: number;
  borderWidth: number;
  isCoverMode?: boolean;
}) => {
  const { chatProfile } = useChatRoom();
  return <ProfileAvatar size={size} uri={chatProfile?.thumbnailUrl} />;
};
export const ChatRoomMessageAvatar = (_: { onPress: OpenProfile }) => {
  const { chatProfile } = useChatRoom();
  return <ProfileAvatar size={40} uri={chatProfile?.thumbnailUrl} />;
};
export const ChatRoomGreetingMessage = (_: {
  channel: SendBirdChatChannel;
  message: ChatListMessage;
  onPress: OpenProfile;
}) => null;
export const ChatRoomNoticeLeave = () => null;
export const ChatRoomNoticeLeaveWithoutChatReward = () => null;
export const ChatRoomNoticeLongNoChatReward = () => null;
export const ChatRoomNoticeMaliceUserReward = () => null;
export const NotificationPermissionGuideCardChatRoom = () => null;
