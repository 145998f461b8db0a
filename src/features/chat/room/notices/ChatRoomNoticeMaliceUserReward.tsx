import { useTranslation } from 'react-i18next';

import { ChatRoomNotice } from './ChatRoomNotice';
import { useNoticeActions } from './useNoticeActions';

/** The partner wasn't who they seemed. The server has given the cost back by itself. */
export function ChatRoomNoticeMaliceUserReward() {
  const { t } = useTranslation();
  const { leave } = useNoticeActions();
  return (
    <ChatRoomNotice
      title={t('상대가 허위 프로필로\n이용 정지되었습니다.t')}
      description={t(
        '불편을 겪은 고객님께 사과의 말씀드리며, 상대방에게 사용한 재화는 모두 보상해 드려요.t',
      )}
      primaryButtonText={t('나가고 보상 받기.t')}
      onPressPrimaryButton={() => leave(t('허위 프로필에 사용된 재화가 보상되었어요.t'))}
    />
  );
}
