import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { MessageTypeEnum } from '@/core/api/MessageTypeEnum';
import { useUrl } from '@/core/config/useUrl';
import type { SelectedNotificationMessage } from '@/core/messages/selectMessage';
import { useMessageRepository } from '@/core/messages/useMessageRepository';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import { sleep } from '@/core/sleep';
import { ChannelTalkWorkflowId } from '@/core/support';
import { useLiquidIdentityVerification } from '@/features/account/verification';
import { deviceLinking } from '@/platform/linking';
import { Typography } from '@/ui/components/Typography';
import { useChannelTalkChat } from '@/ui/hooks/useChannelTalkChat';
import { Icon } from '@/ui/icons/Icon';
import { usePopup } from '@/ui/overlays';
import { useAppBottomSheet } from '@/ui/sheets';

const popupClosingMs = 500;

/** Opens the screen and lets the sheet, whose button this is, close. */
const goTo = (screen: string) => () => {
  safeRouter.navigate(screen);
  return true;
};

const close = () => true;

/** Reacts to the server's notices while the main tabs are there, each once. */
export function useMessageActions() {
  const { t } = useTranslation();
  const { message, refetch, consumeMessage } = useMessageRepository();
  const { open: openPopup } = usePopup();
  const { open: openSheet } = useAppBottomSheet();
  const { showWorkflow } = useChannelTalkChat();
  const { external } = useUrl();
  const { refetchIdentityVerification } = useLiquidIdentityVerification();
  const lastSeen = useRef<SelectedNotificationMessage>(undefined);

  useAppForegroundBackground({ onForeground: () => void refetch() });

  const openGuideline = () => {
    void deviceLinking.openUrl(external.profileGuideline);
    return false;
  };
  const guidelineButton = { label: t('가이드라인 보기.t'), onPress: openGuideline };

  const askSupport = async () => {
    await sleep(popupClosingMs);
    showWorkflow(ChannelTalkWorkflowId.EXCEPTION);
    await refetch();
  };

  const warn = (reasons?: string) =>
    openPopup({
      title: t('다음 사유로 경고합니다.t'),
      description: t('경고 누적 시 이용이 정지됩니다.t'),
      BodyComponent: Boolean(reasons) && (
        <View style={styles.reasons}>
          <Typography variant="bigBody2Sb" align="center">{`'${reasons}'`}</Typography>
        </View>
      ),
      primaryButton: { label: t('확인.t'), onPress: close },
      secondaryButton: {
        label: t('문의하기.t'),
        onPress: () => {
          void askSupport();
          return true;
        },
      },
    });

  const act = ({ type, description }: SelectedNotificationMessage) => {
    switch (type) {
      case MessageTypeEnum.ALERT:
        return warn(description);
      case MessageTypeEnum.IMAGE_REJECTION:
        return openSheet({
          title: t('프로필 사진이 승인되지 않았어요.t'),
          description: description || t('프로필 가이드라인을 확인해주세요.t'),
          primaryButton: {
            label: t('프로필 수정하기.t'),
            onPress: goTo(ScreenName.MyPageProfileEditScreen),
          },
          secondaryButton: guidelineButton,
        });
      case MessageTypeEnum.IMAGE_REQUIRED:
        return openSheet({
          title: t('사진 변경이 반려되었어요.t'),
          description: t('가이드라인을 확인해주세요.t'),
          primaryButton: { label: t('프로필 수정하기.t'), onPress: close },
          secondaryButton: guidelineButton,
          onClose: () => safeRouter.navigate(ScreenName.RequireProfileImageScreen),
        });
      case MessageTypeEnum.COMPLETED_MISSION:
        return openSheet({
          title: description || t('미션 성공 비스킷을 받았어요.t'),
          description: t('받은 비스킷으로 더 많은 친구들과 대화를 나눌 수 있어요.t'),
          preventClosingUnlessClickButton: true,
          primaryButton: {
            label: t('받은 비스킷 확인하러 가기.t'),
            onPress: goTo(ScreenName.StoreHistoryScreen),
          },
        });
      case MessageTypeEnum.IDENTITY_VERIFICATION_FAILED:
      case MessageTypeEnum.IMAGE_COMPARISON_FAILED:
        void refetchIdentityVerification();
        return safeRouter.navigate({
          pathname: ScreenName.IdentityVerificationFailedScreen,
          params: { type },
        });
      case MessageTypeEnum.IDENTITY_VERIFICATION_SUCCESS:
        void refetchIdentityVerification();
        return openSheet({
          HeaderComponent: (
            <View style={styles.verifiedBand}>
              <Icon name="VerifiedCheckBadge" size={48} />
            </View>
          ),
          title: t('본인 인증이 완료되었어요.t'),
          description: t('안전하게 톨반에서 대화할 친구를 만나보세요.t'),
          primaryButton: { label: t('확인.t'), onPress: close },
        });
      default:
        return undefined;
    }
  };

  const respond = useEffectEvent((next: SelectedNotificationMessage) => {
    // The cache hands out the same record again when the server repeats itself.
    if (next === lastSeen.current) return;
    lastSeen.current = next;
    act(next);
    if (next.id !== undefined) consumeMessage(next.id);
  });

  useEffect(() => {
    if (message) respond(message);
  }, [message]);
}

const styles = StyleSheet.create({
  reasons: { minHeight: 43, justifyContent: 'center' },
  verifiedBand: { height: 60, alignItems: 'center', justifyContent: 'center' },
});
