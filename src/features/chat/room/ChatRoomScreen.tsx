import { useEffect, useEffectEvent, type PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';

import { APP_SCHEME } from '@/core/config/appScheme';
import { ScreenName } from '@/core/navigation/ScreenName';
import { safeRouter } from '@/core/navigation/safeRouter';
import {
  useLiquidIdentityVerification,
  useLiquidIdentityVerificationCheck,
} from '@/features/account/verification';
import { CountryVariant } from '@/ui/components/CountryVariant';
import { useIsFocused } from '@/ui/hooks/useIsFocused';
import { useParams } from '@/ui/hooks/useParams';
import { useInternalNotification } from '@/ui/overlays';

import { ChatRoomProvider, ChatStyleProvider } from '../package';
import { ChatRoomContainer } from './ChatRoomContainer';
import { roomStyle } from './roomStyle';

/** Whoever hasn't shown who they are is sent back, and told how it stands with that. */
function IdentityGate({ children }: PropsWithChildren) {
  const { t } = useTranslation();
  const { isIdentityVerified } = useLiquidIdentityVerification();
  const { checkIdentityVerification } = useLiquidIdentityVerificationCheck();

  const turnAway = useEffectEvent(() => {
    safeRouter.back();
    void checkIdentityVerification({
      processingTitle: `${t('안전한 대화를 위해.t')}\n${t('인증 정보를 확인 중이에요.t')}`,
    });
  });
  useEffect(() => {
    if (!isIdentityVerified) turnAway();
  }, [isIdentityVerified]);

  return isIdentityVerified ? children : null;
}

/** Banners about the messages that the user is just reading. */
function useMuteOwnBanners(chatRoomURI: string) {
  const { muteNotification } = useInternalNotification();
  useEffect(() => {
    muteNotification(`${APP_SCHEME}${ScreenName.ChatRoomScreen}?chatRoomURI=${chatRoomURI}`);
    return () => muteNotification('');
  }, [chatRoomURI, muteNotification]);
}

type RoomParams = { chatRoomURI: string; source: string };

function Room() {
  const { chatRoomURI = '', source } = useParams<RoomParams>();
  const channelUrl = String(chatRoomURI);
  const isFocused = useIsFocused();
  useMuteOwnBanners(channelUrl);
  return (
    <ChatStyleProvider value={roomStyle}>
      {/* A link can lead this same screen to another chat, which shares nothing with the last. */}
      <ChatRoomProvider key={channelUrl} isFocused={isFocused} channelUrl={channelUrl}>
        {(room) => <ChatRoomContainer {...room} source={source} />}
      </ChatRoomProvider>
    </ChatStyleProvider>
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
