import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useMyProfile, useSession } from '@/core/session';
import { useLivenessVerification } from '@/people/cards/useLivenessVerification';
import { useQnaTest } from '@/features/personality-tests/catalog/useQnaTest';
import { useBottomSheet } from '@/ui/sheets';
import type { ProfileCardParams } from '@/people/profile-card/profileCardParams';

import { useProfileCardActions } from './actions/useProfileCardActions';
import { useProfileCardLog } from './actions/useProfileCardLog';
import { useProfileCardMenu } from './actions/useProfileCardMenu';
import { ProfileCardFloatingButton } from './buttons/ProfileCardFloatingButton';
import type { ProfileCardDetail } from './detail/createProfileCardDetail';
import { ProfileCardHero } from './hero/ProfileCardHero';
import { getProfileCardFloatingButtonState } from './origin/getProfileCardFloatingButtonState';
import { invalidRatingFunnelList } from './origin/origins';
import { ProfileCardPage } from './ProfileCardPage';
import { ProfileCardRatingSection } from './rating/ProfileCardRatingSection';
import { useProfileCardRating } from './rating/useProfileCardRating';
import { ProfileCardRelationSection } from './relation/ProfileCardRelationSection';
import { ProfileCardAbout } from './sections/ProfileCardAbout';
import { ProfileCardIntroduceSection } from './sections/ProfileCardIntroduceSection';
import { ProfileCardPersonalityTestSection } from './sections/ProfileCardPersonalityTestSection';
import { ProfileCardPhoneVerificationSection } from './sections/ProfileCardPhoneVerificationSection';
import { ProfileCardSummarySection } from './sections/ProfileCardSummarySection';
import { ProfileCardSyncQuestionSection } from './sections/ProfileCardSyncQuestionSection';
import { VerifiedPerson } from './VerifiedPerson';

/** Logs each opened card once, and once more when it is read to its end. */
function useReadingLog({ userData }: ProfileCardDetail, funnel: string | undefined) {
  const { logCheckProfileCard, logViewProfileDetail } = useProfileCardLog();
  const logOpening = useEffectEvent(() => {
    if (!userData) return;
    logCheckProfileCard({ funnel, userData });
    if (funnel) logViewProfileDetail({ eventName: 'view_profile_detail', funnel, userData });
  });
  useEffect(() => logOpening(), []);

  return function handleReachBottom() {
    if (!userData || !funnel) return;
    logViewProfileDetail({ eventName: 'view_profile_detail_bottom', funnel, userData });
  };
}

/** People who have written to each other, or are about to, don't rate each other any more. */
const canBeRated = ({ relation }: ProfileCardDetail, from = '') =>
  !relation?.data?.likes?.length &&
  !relation?.data?.connection?.createdAt &&
  !invalidRatingFunnelList.includes(from);

type UserProfileCardProps = {
  detail: ProfileCardDetail;
  params: ProfileCardParams;
  /** The viewer's. */
  answeredQuestionCount: number;
};

export function UserProfileCard({ detail, params, answeredQuestionCount }: UserProfileCardProps) {
  const { t } = useTranslation();
  const { from, distance, address, receivedCreatedAt } = params;
  const { profileId, mbti, relation, introduction, info } = detail;
  const { userId: myUserId } = useSession();
  const { data: me } = useMyProfile();
  const { open: openSheet } = useBottomSheet();
  const { isLivenessVerified } = useLivenessVerification({ verification: detail.verification });
  const { handleOpenMbtiTestResultScreen, handleOpenPersonalityTestResultScreen } = useQnaTest({
    target: profileId,
    from: ScreenName.TolvaneProfileCardScreen,
    eventContext: 'other_profile',
  });
  const { handleSendLike, handleAcceptLike, goBackScreen } = useProfileCardActions({
    detail,
    params,
  });
  const handlePressMore = useProfileCardMenu({ detail, from, goBackScreen });
  const ratingLogic = useProfileCardRating({ detail, funnel: from });
  const handleReachBottom = useReadingLog(detail, from);

  const handlePressLivenessBadge = () =>
    void openSheet({
      title: t('인증.t'),
      Body2Component: <VerifiedPerson imageUrl={detail.firstImage} />,
    });

  return (
    <ProfileCardPage
      detail={detail}
      onPressMore={handlePressMore}
      onReachBottom={handleReachBottom}
      hero={(heroStyles) => (
        <ProfileCardHero
          detail={detail}
          isMyProfile={false}
          isImageVerification={isLivenessVerified}
          distanceOverride={distance}
          addressOverride={address}
          receivedCreatedAt={receivedCreatedAt}
          {...heroStyles}
          onPressLivenessBadge={isLivenessVerified ? handlePressLivenessBadge : undefined}
        />
      )}
      footer={(onLayout) => (
        <ProfileCardFloatingButton
          {...getProfileCardFloatingButtonState({
            relation,
            funnel: from,
            myUserId,
            targetProfileId: profileId,
          })}
          onPressAcceptLike={() => void handleAcceptLike()}
          onPressSendLike={() => void handleSendLike({ isSpecialLike: false })}
          onPressSendSpecialLike={() => void handleSendLike({ isSpecialLike: true })}
          onLayout={onLayout}
        />
      )}
    >
      <ProfileCardRelationSection relation={relation} containerStyle={styles.banner} />
      <ProfileCardPersonalityTestSection
        mbti={mbti}
        personalityTestDetails={detail.personalityTestDetails}
        onPressMbti={() =>
          handleOpenMbtiTestResultScreen({
            mbti,
            profileId,
            from: ScreenName.TolvaneProfileCardScreen,
          })
        }
        onPressPersonality={(categoryType) =>
          handleOpenPersonalityTestResultScreen({ categoryType })
        }
        containerStyle={styles.section}
      />
      <ProfileCardSyncQuestionSection
        mbti={mbti}
        syncAnswers={detail.syncAnswers}
        containerStyle={styles.section}
      />
      <ProfileCardRatingSection
        ratingLogic={ratingLogic}
        isShowRatingSection={canBeRated(detail, from)}
        containerStyle={styles.section}
      />
      <ProfileCardIntroduceSection introduction={introduction} containerStyle={styles.section} />
      <ProfileCardSummarySection info={info} containerStyle={styles.section} />
      <ProfileCardPhoneVerificationSection
        containerStyle={introduction || info.length > 0 ? styles.phoneBelow : styles.phoneAlone}
      />
      <ProfileCardAbout
        detail={detail}
        viewer={{ ...me?.data.profile.property, answeredQuestionCount }}
        onPressAddAnswer={() =>
          safeRouter.navigate({
            pathname: ScreenName.ProfilePromptQnaScreen,
            params: { eventLogSource: 'click_detail_profile_button' },
          })
        }
      />
    </ProfileCardPage>
  );
}

const styles = StyleSheet.create({
  banner: { marginTop: 20 },
  section: { marginTop: 32 },
  phoneBelow: { marginTop: 8 },
  phoneAlone: { marginTop: 24 },
});
