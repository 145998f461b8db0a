import { useFocusEffect, useNavigation } from 'expo-router';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { UserEventTarget } from '@/core/analytics';
import { reportBugsnag } from '@/core/crash';
import { useCountry } from '@/core/market';
import { safeRouter } from '@/core/navigation/safeRouter';
import type { PickerAsset } from '@/core/photo';
import { useSession } from '@/core/session';
import { ProfileImageGallery } from '@/features/profile-edit/photos/ProfileImageGallery';
import { useProfileImage } from '@/features/profile-edit/photos/useProfileImage';
import { onSeenLayout } from '@/platform/seenLayout';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { Stack } from '@/ui/components/Stack';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';
import { useTagNotification } from '@/ui/overlays';
import { LoadingModal } from '@/ui/overlays/LoadingModal';
import { MirvoColor } from '@/ui/tokens/colors';

import { useViewLog } from '../useViewLog';
import { PhotoGuidelineLink, PhotoStepTitle } from './photoStepTexts';
import { useCompleteSignUp } from './useCompleteSignUp';
import { useSendHeldAnswers } from './useSendHeldAnswers';

const { AMPLITUDE, BRAZE, FIREBASE, SINGULAR } = UserEventTarget;

/** An address can open the step for anybody, but its photos would take the place of all that a member has. */
export function UploadProfileImageScreen() {
  // A state that changes later starts the whole stack anew.
  const [isSigningUp] = useState(useSession().userState === 'sign_up_progressing');
  return isSigningUp ? <PhotoStep /> : <WayOutOfSignUp />;
}

/** Closes the sign-up's screens, below which the user's own one lies. */
function WayOutOfSignUp() {
  const navigation = useNavigation();
  useFocusEffect(useCallback(() => navigation.getParent()?.goBack(), [navigation]));
  return null;
}

/** The last step: the photos go to the review, together with all that is still on the device. */
function PhotoStep() {
  const { t } = useTranslation();
  const { isJapan } = useCountry();
  const { bottom } = useSafeAreaInsets();
  const [assets, setAssets] = useState<PickerAsset[]>([]);
  const [barHeight, setBarHeight] = useState(0);
  /** Until the photos are refused: once the server has them, the new user state leads on. */
  const [isSending, setIsSending] = useState(false);
  const { upload, onSuccess } = useProfileImage({ assets, originAssets: [] });
  const prepareAnswers = useSendHeldAnswers();
  const toast = useTagNotification();
  useCompleteSignUp(onSuccess);
  useViewLog('view_signup_photo_page', AMPLITUDE, FIREBASE, BRAZE, SINGULAR);
  useFocusedBackHandler(safeRouter.back);

  const fail = (message: string) => toast.open({ type: 'negative', message });

  const handleSignup = () => {
    try {
      const sendAnswers = prepareAnswers();
      setIsSending(true);
      upload().catch(() => {
        fail(t('프로필 사진 업로드에 실패했어요.t'));
        setIsSending(false);
      });
      sendAnswers();
    } catch (error) {
      fail(t('일시적인 오류가 발생했어요.t'));
      reportBugsnag(error, { values: { context: 'UploadProfileImageScreen.handleSignup' } });
    }
  };

  return (
    <Stack.View headerStyle={styles.header}>
      <View style={styles.gallery}>
        <ProfileImageGallery
          assets={assets}
          setAssets={setAssets}
          listHeader={<PhotoStepTitle />}
          listFooter={isJapan ? <PhotoGuidelineLink /> : undefined}
          bottomOffset={barHeight - bottom}
        />
      </View>
      <View
        style={[styles.bar, { paddingBottom: 8 + bottom }]}
        onLayout={onSeenLayout(({ height }) => setBarHeight(height))}
      >
        <MirvoButton
          size="large"
          disabled={assets.length === 0 || isSending}
          onPress={handleSignup}
        >
          {t('완료.t')}
        </MirvoButton>
      </View>
      <LoadingModal visible={isSending} />
    </Stack.View>
  );
}

const styles = StyleSheet.create({
  header: { zIndex: 1, backgroundColor: MirvoColor.White },
  gallery: { flex: 1 },
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingHorizontal: 16,
    paddingTop: 8,
    backgroundColor: MirvoColor.White,
  },
});
