import { useTranslation } from 'react-i18next';

import { ChatRoomNotice } from './ChatRoomNotice';
import { useNoticeActions } from './useNoticeActions';

/** The partner has ended the chat without a word. */
export function ChatRoomNoticeLeaveWithoutChatReward() {
  const { t } = useTranslation();
  const { leaveAndGetReward } = useNoticeActions();
  return (
    <ChatRoomNotice
      title={t('상대방이 대화를 종료했어요.t')}
      description={t('대답 없이 대화가 종료되어 대화 열기에 사용한 재화를 보상해드려요.t')}
      primaryButtonText={t('나가고 보상 받기.t')}
      onPressPrimaryButton={() => leaveAndGetReward(t('대화방에 사용된 재화가 보상되었어요.t'))}
    />
  );
}
