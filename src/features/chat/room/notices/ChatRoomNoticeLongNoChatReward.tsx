import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { ChatRoomNotice } from './ChatRoomNotice';
import { useNoticeActions } from './useNoticeActions';

/** The partner keeps the user waiting. Whoever waits on is asked again at the next visit. */
export function ChatRoomNoticeLongNoChatReward() {
  const { t } = useTranslation();
  const { leaveAndGetReward } = useNoticeActions();
  const [isWaiting, setIsWaiting] = useState(false);
  if (isWaiting) return null;
  return (
    <ChatRoomNotice
      title={t('상대방에게 48시간동안\n아무런 대답이 없어요.t')}
      description={t(
        '상대방의 상황에 따라 연락이 늦게 오는 경우도 있어요. 계속 대답이 없는 경우, 대화방 열기에 사용한 재화를 모두 돌려드려요.t',
      )}
      primaryButtonText={t('더 기다리기.t')}
      onPressPrimaryButton={() => setIsWaiting(true)}
      secondaryButtonText={t('나가고 보상 받기.t')}
      onPressSecondaryButton={() => leaveAndGetReward(t('대화방에 사용된 재화가 보상되었어요.t'))}
    />
  );
}
