import { useTranslation } from 'react-i18next';

import { useChatRoom } from '../state/useChatRoom';
import { ChatRoomNotice } from './ChatRoomNotice';
import { useNoticeActions } from './useNoticeActions';

/** The partner is gone. */
export function ChatRoomNoticeLeave() {
  const { t } = useTranslation();
  const { partnerUser, isNotFound } = useChatRoom();
  const { leave } = useNoticeActions();
  const partner = { nickname: partnerUser.nickname ?? '' };
  return (
    <ChatRoomNotice
      title={
        isNotFound
          ? t('{{nickname}}님이 대화를 나갔어요.t', partner)
          : t('{{nickname}}님이 대화를 종료했어요.t', partner)
      }
      primaryButtonText={t('나가기.t')}
      onPressPrimaryButton={() => leave()}
    />
  );
}
