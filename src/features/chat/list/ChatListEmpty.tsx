import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';

import { ChatStatusView } from '../parts/ChatStatusView';

export function ChatListEmpty({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  return (
    <ChatStatusView
      text={t('친구들과 여기에서 대화할 수 있어요.t')}
      containerStyle={containerStyle}
    />
  );
}
