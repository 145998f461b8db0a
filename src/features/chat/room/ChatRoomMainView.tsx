import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LostServiceLine } from './LostServiceLine';
import { MessageList } from './messages/MessageList';
import { useRoomMessages } from './messages/useRoomMessages';
import { NotificationPermissionGuideCardChatRoom } from './notices/NotificationPermissionGuideCardChatRoom';
import { useConnectionNews } from './state/useConnectionNews';
import { useMarkAsRead } from './state/useMarkAsRead';
import { useMessageCountReport } from './tracking/useMessageCountReport';
import { ChatSendField } from './writing/ChatSendField';

/** A chat's messages, and where the user writes the next one. */
export function ChatRoomMainView() {
  const history = useRoomMessages();
  useConnectionNews();
  useMarkAsRead();
  useMessageCountReport(history.messages);
  const [cardHeight, setCardHeight] = useState(0);
  return (
    <View style={styles.view}>
      <View
        style={styles.card}
        onLayout={({ nativeEvent }) => setCardHeight(nativeEvent.layout.height)}
      >
        <NotificationPermissionGuideCardChatRoom />
      </View>
      <MessageList history={history} coveredHeight={cardHeight} />
      <LostServiceLine />
      <ChatSendField isHidden={history.isLoading || history.isError} />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1 },
  card: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
});
