import { StyleSheet, View } from 'react-native';

import { wrapPayload } from '@/core/navigation/routeParams';
import { ScreenName } from '@/core/navigation/ScreenName';
import { safeRouter } from '@/core/navigation/safeRouter';
import { USER_PROFILE_CARD_FUNNEL } from '@/core/profile/userProfileCardFunnel';
import { coveredSceneStyle } from '@/platform/covered-scene';
import { CommonSafeAreaView } from '@/ui/components/CommonSafeAreaView';
import { KeyboardAvoidingView } from '@/ui/components/KeyboardAvoidingView';
import { MissingScreen } from '@/ui/components/MissingView';
import { Stack } from '@/ui/components/Stack';

import type { ChatRoomState } from '../engine';
import { ChatTrackingProvider } from '../engine/room/ChatTrackingProvider';
import { ChatServerError } from '../list/ChatServerError';
import type { OpenProfile } from '../parts/openProfile';
import { ChatRoomCoverView } from './ChatRoomCoverView';
import { ChatRoomError } from './ChatRoomError';
import { ChatRoomHeader } from './ChatRoomHeader';
import { ChatRoomHeaderRightBtn } from './ChatRoomHeaderRightBtn';
import { ChatRoomMainView } from './ChatRoomMainView';
import { ChatRoomSkeleton } from './ChatRoomSkeleton';
import { useLogMessageCounts } from './useLogMessageCounts';

type ChatRoomContainerProps = Pick<
  ChatRoomState,
  | 'channel'
  | 'shouldShowCover'
  | 'isDisconnected'
  | 'isConnectionError'
  | 'isChatRoomLoading'
  | 'isMissing'
  | 'isUnreachable'
  | 'retry'
> & { source?: string };

const openProfile: OpenProfile = ({ profileId }) =>
  safeRouter.navigate({
    pathname: ScreenName.TolvaneProfileCardScreen,
    params: wrapPayload({
      profile: { id: profileId },
      from: USER_PROFILE_CARD_FUNNEL.CHAT_ROOM_CHAT_ROOM,
    }),
  });

export function ChatRoomContainer({
  source,
  channel,
  shouldShowCover,
  isDisconnected,
  isConnectionError,
  isChatRoomLoading,
  isMissing,
  isUnreachable,
  retry,
}: ChatRoomContainerProps) {
  const logMessageCounts = useLogMessageCounts();
  if (isMissing) return <MissingScreen />;

  const renderRoom = () => {
    if (isUnreachable) return <ChatServerError onRetry={retry} />;
    if (isChatRoomLoading) return <ChatRoomSkeleton />;
    if (isConnectionError) return <ChatRoomError />;
    return (
      <>
        {shouldShowCover && <ChatRoomCoverView channel={channel} source={source} />}
        <View
          aria-hidden={shouldShowCover}
          style={[styles.fill, shouldShowCover && coveredSceneStyle]}
        >
          <ChatRoomMainView
            channel={channel}
            isDisconnected={isDisconnected}
            onGoToUserProfileScreen={openProfile}
          />
        </View>
      </>
    );
  };
  return (
    <ChatTrackingProvider handleEvent={logMessageCounts}>
      <CommonSafeAreaView edges={['bottom']}>
        <Stack.View
          backButtonType="back"
          HeaderTitleComponent={<ChatRoomHeader goToUserProfileScreen={openProfile} />}
          HeaderRightComponent={<ChatRoomHeaderRightBtn />}
        >
          <KeyboardAvoidingView style={styles.fill}>{renderRoom()}</KeyboardAvoidingView>
        </Stack.View>
      </CommonSafeAreaView>
    </ChatTrackingProvider>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
