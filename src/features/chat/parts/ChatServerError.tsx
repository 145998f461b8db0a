import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';

import { MirvoButton } from '@/ui/components/MirvoButton';

import { useChatConnectionRetry } from '../connection/useChatConnectionRetry';
import { ChatStatusView } from './ChatStatusView';

type ChatServerErrorProps = {
  onRetry: () => Promise<void>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Chats can't be had at the moment. */
export function ChatServerError({ onRetry, containerStyle }: ChatServerErrorProps) {
  const { t } = useTranslation();
  const { retry, isPending } = useChatConnectionRetry({ connectChat: onRetry });
  return (
    <ChatStatusView
      text={t('채팅 서버가 원활하지 않아요\n잠시 후 다시 시도해주세요.t')}
      containerStyle={containerStyle}
    >
      <MirvoButton disabled={isPending} onPress={retry}>
        {t('다시 시도.t')}
      </MirvoButton>
    </ChatStatusView>
  );
}
