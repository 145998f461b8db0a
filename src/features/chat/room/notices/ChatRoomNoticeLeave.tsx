import { useTranslation } from 'react-i18next';

import { useChatRoom } from '../state/useChatRoom';
import { ChatRoomNotice } from './ChatRoomNotice';
import { useNoticeActions } from './useNoticeActions';

/** The partner is gone. */
export function ChatRoomNoticeLeave() {
  const { t } = useTranslation();
  const { partner, isNotFound } = useChatRoom();
  const { leave } = useNoticeActions();
  const nickname = partner.nickname ?? '';
  return (
    <ChatRoomNotice
      title={
        isNotFound
          ? t('{{nickname}}님이 대화를 나갔어요.t', { nickname })
          : t('{{nickname}}님이 대화를 종료했어요.t', { nickname })
      }
      primaryButtonText={t('나가기.t')}
      onPressPrimaryButton={() => leave()}
    />
  );
}
