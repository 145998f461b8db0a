import { useScrollToTop } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';

import { queryRetry } from '@/core/api';
import { useCountry } from '@/core/market';
import { useMyProfile, useSession } from '@/core/session';
import { isAnyCategoryCompleted } from '@/features/personality-tests/catalog/testCompletion';
import { useQuestionListQuery } from '@/features/personality-tests/catalog/useQuestionListQuery';
import { usePurchaseContext } from '@/features/store/core/PurchaseProvider';
import { useBiscuitBalance } from '@/features/store/core/useBiscuitBalance';
import { StackNavigationHeader } from '@/ui/components/StackNavigationHeader';
import { Touchable } from '@/ui/components/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { Illustration } from '@/ui/illustrations';
import { useLivenessVerification } from '@/people/cards/useLivenessVerification';

import { useLiquidIdentityVerification } from '../verification';
import { MyPageMenuItem } from './MyPageMenuItem';
import { MyPagePointBadge } from './MyPagePointBadge';
import { MyPageProfile } from './MyPageProfile';
import { MyPageProfileEdit } from './MyPageProfileEdit';
import { MyPageSkeleton } from './MyPageSkeleton';
import { MyPageSwiperBanner } from './MyPageSwiperBanner';
import { MyPageVerificationRow } from './MyPageVerificationRow';
import { PersonalityTestSlider } from './PersonalityTestSlider';
import { SubscriptionBanner } from './SubscriptionBanner';
import { useMyPageNavigation } from './useMyPageNavigation';

/** How it stands with the user's papers; a running check may have ended since that was cached. */
function useIdentityVerification() {
  const { isJapan } = useCountry();
  const { identityVerificationState, refetchIdentityVerification } = useLiquidIdentityVerification({
    enabled: isJapan,
  });
  const refresh = useEffectEvent(() => void refetchIdentityVerification());
  useEffect(() => {
    if (isJapan && identityVerificationState === 'processing') refresh();
  }, [isJapan, identityVerificationState]);
  return identityVerificationState;
}

/** The user's home for everything about the own account. */
export function MyPageContainer() {
  const { t } = useTranslation();
  const { gender } = useSession();
  const { isJapan } = useCountry();
  const { promotion } = usePurchaseContext().consumable;
  const { navigate } = useMyPageNavigation();
  const page = useRef<ScrollView>(null);
  useScrollToTop(page);

  const myProfile = useMyProfile({ enabled: true });
  const filter = {
    targetGender: gender,
    options: { enabled: gender !== undefined, retry: queryRetry(1) },
  };
  const syncList = useQuestionListQuery({ questionType: 'sync', ...filter });
  const testList = useQuestionListQuery({ questionType: 'personality_test', ...filter });
  const { data: totalPoint } = useBiscuitBalance();
  const identityVerificationState = useIdentityVerification();
  const { isLivenessVerified } = useLivenessVerification({
    verification: myProfile.data?.data.verification,
  });

  if (!myProfile.data) return <MyPageSkeleton />;
  const { data, custom } = myProfile.data;
  const { id, nickname, images, property, gender: profileGender } = data.profile;

  return (
    <View style={styles.screen}>
      <StackNavigationHeader
        backButtonType="none"
        RightComponent={
          <Touchable
            label={t('설정.t')}
            style={({ pressed }) => [styles.settings, pressed && styles.pressed]}
            onPress={() => navigate('settings')}
          >
            <Icon name="SettingOutlined" size={24} />
          </Touchable>
        }
      />
      <ScrollView
        ref={page}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <MyPageProfile
          nickname={nickname}
          imageUrl={images[0]?.path ?? ''}
          mbti={property.mbti}
          isCheckBadge={isLivenessVerified}
          personalities={custom.personalityTestDetails}
          onClickProfile={() => navigate('profile', { id })}
          onClickMbtiTag={() => navigate('mbti')}
          onClickPersonalityTag={(personality) => navigate('personalityTag', { personality })}
          onClickPersonalityMore={() => navigate('personalityMore')}
        />
        <MyPageProfileEdit onPress={() => navigate('profileEdit')} />
        <MyPageSwiperBanner
          gender={profileGender}
          // Nobody is asked for what they may have done.
          hasCompletedSyncQna={!syncList.data || isAnyCategoryCompleted(syncList.data)}
          isPromptAnswers={Boolean(property.promptAnswers?.length)}
          isIntroduction={Boolean(property.introduction)}
          identityVerificationState={identityVerificationState}
          onNavigateToSyncQna={() => navigate('syncQna')}
          onNavigateToProfileQna={() => navigate('profileQna')}
          onNavigateToIntroduction={() => navigate('introduction')}
          onNavigateToIdentityVerification={() => navigate('identityVerification')}
        />
        {isJapan && <SubscriptionBanner />}
        <View>
          <MyPageMenuItem
            title={t('스토어.t')}
            LeftComponent={
              promotion?.isPromotionActive && (
                <Illustration type="EventPinkBadge" width={52} height={18} />
              )
            }
            RightComponent={totalPoint !== undefined && <MyPagePointBadge point={totalPoint} />}
            onClick={() => navigate('store')}
          />
          <PersonalityTestSlider
            containerStyle={styles.tests}
            testList={testList}
            syncList={syncList}
          />
          <MyPageVerificationRow
            isLivenessVerified={isLivenessVerified}
            identityVerificationState={identityVerificationState}
            onClickLiveness={() => navigate('selfLiveness')}
            onClickIdentity={() => navigate('identityVerification')}
            onClickProcessing={() => navigate('identityVerificationProcessing')}
          />
          <MyPageMenuItem title={t('지인 차단.t')} onClick={() => navigate('blockingFriend')} />
          <MyPageMenuItem title={t('고객 센터.t')} onClick={() => navigate('customerCenter')} />
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  settings: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  content: { gap: 16, paddingTop: 8, paddingBottom: 24 },
  tests: { marginBottom: 8 },
});
