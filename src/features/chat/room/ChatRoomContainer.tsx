import { StyleSheet, View } from 'react-native';

import { coveredSceneStyle } from '@/platform/covered-scene';
import { CommonSafeAreaView } from '@/ui/components/CommonSafeAreaView';
import { KeyboardAvoidingView } from '@/ui/components/KeyboardAvoidingView';
import { MissingScreen } from '@/ui/components/MissingView';
import { Stack } from '@/ui/components/Stack';

import { ChatServerError } from '../parts/ChatServerError';
import { ChatRoomError } from './ChatRoomError';
import { ChatRoomHeader } from './ChatRoomHeader';
import { ChatRoomHeaderRightBtn } from './ChatRoomHeaderRightBtn';
import { ChatRoomMainView } from './ChatRoomMainView';
import { ChatRoomSkeleton } from './ChatRoomSkeleton';
import { ChatRoomCoverView } from './cover/ChatRoomCoverView';
import type { ChatRoomState } from './state/useChatRoom';

type ChatRoomContainerProps = Pick<
  ChatRoomState,
  | 'channel'
  | 'shouldShowCover'
  | 'isConnectionError'
  | 'isChatRoomLoading'
  | 'isMissing'
  | 'isUnreachable'
  | 'retry'
> & { source?: string };

export function ChatRoomContainer({
  source,
  channel,
  shouldShowCover,
  isConnectionError,
  isChatRoomLoading,
  isMissing,
  isUnreachable,
  retry,
}: ChatRoomContainerProps) {
  if (isMissing) return <MissingScreen />;

  const renderRoom = () => {
    if (isUnreachable) return <ChatServerError onRetry={retry} />;
    if (isChatRoomLoading) return <ChatRoomSkeleton />;
    if (isConnectionError) return <ChatRoomError />;
    return (
      <>
        {shouldShowCover && channel && <ChatRoomCoverView channel={channel} source={source} />}
        <View
          aria-hidden={shouldShowCover}
          style={[styles.fill, shouldShowCover && coveredSceneStyle]}
        >
          <ChatRoomMainView />
        </View>
      </>
    );
  };
  return (
    <CommonSafeAreaView edges={['bottom']}>
      <Stack.View
        backButtonType="back"
        HeaderTitleComponent={<ChatRoomHeader />}
        HeaderRightComponent={<ChatRoomHeaderRightBtn />}
      >
        <KeyboardAvoidingView style={styles.fill}>{renderRoom()}</KeyboardAvoidingView>
      </Stack.View>
    </CommonSafeAreaView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
