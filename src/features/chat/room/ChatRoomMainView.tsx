import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LostServiceLine } from './LostServiceLine';
import { MessageList } from './messages/MessageList';
import { NotificationPermissionGuideCardChatRoom } from './notices/NotificationPermissionGuideCardChatRoom';
import { ChatSendField } from './writing/ChatSendField';

/** A chat's messages, and where the user writes the next one. */
export function ChatRoomMainView() {
  const [cardHeight, setCardHeight] = useState(0);
  return (
    <View style={styles.view}>
      <View
        style={styles.card}
        onLayout={({ nativeEvent }) => setCardHeight(nativeEvent.layout.height)}
      >
        <NotificationPermissionGuideCardChatRoom />
      </View>
      <MessageList coveredHeight={cardHeight} />
      <LostServiceLine />
      <ChatSendField />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1 },
  card: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
});
