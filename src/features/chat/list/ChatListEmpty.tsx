import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';

import { ChatListStatus } from './ChatListStatus';

export function ChatListEmpty({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  return (
    <ChatListStatus
      text={t('친구들과 여기에서 대화할 수 있어요.t')}
      containerStyle={containerStyle}
    />
  );
}
