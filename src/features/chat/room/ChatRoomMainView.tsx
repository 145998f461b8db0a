import { StyleSheet, View } from 'react-native';

import { MessageList } from './messages/MessageList';
import { NotificationPermissionGuideCardChatRoom } from './notices/NotificationPermissionGuideCardChatRoom';
import { ChatSendField } from './writing/ChatSendField';

/** A chat's messages, and where the user writes the next one. */
export const ChatRoomMainView = () => (
  <View style={styles.view}>
    <NotificationPermissionGuideCardChatRoom />
    <MessageList />
    <ChatSendField />
  </View>
);

const styles = StyleSheet.create({ view: { flex: 1 } });
