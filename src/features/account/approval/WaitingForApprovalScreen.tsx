import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useMyProfile, useSession } from '@/core/session';
import { CommonSafeAreaView } from '@/ui/components/CommonSafeAreaView';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { StackNavigationView } from '@/ui/components/StackNavigationView';
import { MirvoColor } from '@/ui/tokens/colors';

import { OwnPhotos } from './OwnPhotos';
import { useEnterApp } from './useEnterApp';
import { useImageRejectionCheck } from './useImageRejectionCheck';
import { WaitingForApprovalTitleBox } from './WaitingForApprovalTitleBox';

/** Where a man waits for the approval of his sign-up, and from where he then enters the app. */
export function WaitingForApprovalScreen() {
  const { t } = useTranslation();
  const isReview = useSession().userState === 'review';
  const { data: myProfile, refetch } = useMyProfile();
  const { isEntering, enterApp } = useEnterApp();
  useImageRejectionCheck();

  useFocusEffect(useCallback(() => void refetch(), [refetch]));

  return (
    <StackNavigationView backButtonType="none">
      <CommonSafeAreaView edges={['bottom']} style={styles.screen}>
        <WaitingForApprovalTitleBox isReview={isReview} />
        <View style={styles.photo}>
          {myProfile && <OwnPhotos profile={myProfile.data.profile} />}
        </View>
        <View style={styles.buttons}>
          <MirvoButton
            size="large"
            disabled={isReview}
            loadingIndicatorVisible={isEntering}
            onPress={enterApp}
          >
            {t('시작하기.t')}
          </MirvoButton>
          {isReview && (
            <MirvoButton
              type="text"
              size="large"
              textStyle={{ color: MirvoColor.BlackOp60 }}
              onPress={() => safeRouter.navigate(ScreenName.MyPageProfileEditScreen)}
            >
              {t('프로필 수정.t')}
            </MirvoButton>
          )}
        </View>
      </CommonSafeAreaView>
    </StackNavigationView>
  );
}

const styles = StyleSheet.create({
  screen: { paddingTop: 12 },
  photo: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  buttons: { gap: 4, paddingHorizontal: 16, paddingBottom: 12 },
});
