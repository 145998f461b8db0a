import { useEffect, type PropsWithChildren } from 'react';

import { APP_SCHEME } from '@/core/config/appScheme';
import { ScreenName } from '@/core/navigation/ScreenName';
import { readText } from '@/core/navigation/routeParams';
import { useScreenParams } from '@/core/navigation/useParams';
import { CountryVariant } from '@/ui/components/CountryVariant';
import { MissingScreen } from '@/ui/components/MissingView';
import { Stack } from '@/ui/components/Stack';
import { useIsFocused } from '@/ui/hooks/useIsFocused';
import { ScreenSubject } from '@/ui/navigation/ScreenSubject';
import { useInternalNotification } from '@/ui/overlays';

import { ChatRoomContainer } from './ChatRoomContainer';
import { ChatRoomSkeleton } from './ChatRoomSkeleton';
import { ChatRoomProvider } from './state/ChatRoomProvider';
import { useIdentityGate } from './useIdentityGate';

function IdentityGate({ children }: PropsWithChildren) {
  const gate = useIdentityGate();
  if (gate === 'open') return children;
  return gate === 'waiting' ? (
    <Stack.View backButtonType="back">
      <ChatRoomSkeleton />
    </Stack.View>
  ) : null;
}

/** Banners about the messages that the user is just reading. */
function useMuteOwnBanners(chatRoomURI: string) {
  const { muteNotification } = useInternalNotification();
  useEffect(() => {
    muteNotification(`${APP_SCHEME}${ScreenName.ChatRoomScreen}?chatRoomURI=${chatRoomURI}`);
    return () => muteNotification('');
  }, [chatRoomURI, muteNotification]);
}

function Room() {
  const { chatRoomURI: channelUrl = '', source } = useScreenParams({
    chatRoomURI: readText,
    source: readText,
  });
  const isFocused = useIsFocused();
  useMuteOwnBanners(channelUrl);
  if (channelUrl === '') return <MissingScreen />;
  return (
    <ScreenSubject key={channelUrl}>
      <ChatRoomProvider isFocused={isFocused} channelUrl={channelUrl}>
        {(room) => <ChatRoomContainer {...room} source={source} />}
      </ChatRoomProvider>
    </ScreenSubject>
  );
}

export const ChatRoomScreen = () => (
  <CountryVariant
    KR={<Room />}
    JP={
      <IdentityGate>
        <Room />
      </IdentityGate>
    }
  />
);
