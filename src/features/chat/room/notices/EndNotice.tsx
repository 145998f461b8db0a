import type { ReactElement } from 'react';

import { useChatRoom } from '../state/useChatRoom';
import { ChatRoomNoticeLeave } from './ChatRoomNoticeLeave';
import { ChatRoomNoticeLeaveWithoutChatReward } from './ChatRoomNoticeLeaveWithoutChatReward';
import { ChatRoomNoticeLongNoChatReward } from './ChatRoomNoticeLongNoChatReward';
import { ChatRoomNoticeMaliceUserReward } from './ChatRoomNoticeMaliceUserReward';
import { useRewardType } from './useRewardType';

/** By why the server gives back what a chat has cost; it has other reasons too, which need no notice. */
const rewardNotices: Partial<Record<string, ReactElement>> = {
  maliceUserReward: <ChatRoomNoticeMaliceUserReward />,
  leaveWithoutChatReward: <ChatRoomNoticeLeaveWithoutChatReward />,
  longNoChatReward: <ChatRoomNoticeLongNoChatReward />,
};

/** Stands under the newest message once a chat is over, or might as well be. */
export function EndNotice() {
  const { isDisconnected, isRefetchingConnection } = useChatRoom();
  const rewardType = useRewardType();
  if (isRefetchingConnection) return null;
  if (rewardType) return rewardNotices[rewardType] ?? null;
  return isDisconnected ? <ChatRoomNoticeLeave /> : null;
}
