import { StyleSheet } from 'react-native';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useLivenessVerification } from '@/people/cards/useLivenessVerification';
import { useQnaTest } from '@/features/personality-tests/catalog/useQnaTest';

import { ProfileCardEditProfileButton } from './buttons/ProfileCardEditProfileButton';
import type { ProfileCardDetail } from './detail/createProfileCardDetail';
import { useProfileCardDetail } from './detail/useProfileCardDetail';
import { ProfileCardHero } from './hero/ProfileCardHero';
import { ProfileCardPage } from './ProfileCardPage';
import { ProfileCardQueryView } from './ProfileCardQueryView';
import { ProfileCardAbout } from './sections/ProfileCardAbout';
import { ProfileCardIntroduceSection } from './sections/ProfileCardIntroduceSection';
import { ProfileCardPersonalityTestSection } from './sections/ProfileCardPersonalityTestSection';
import { ProfileCardSummarySection } from './sections/ProfileCardSummarySection';

/** The user's own card, as others come to see it. */
export const MyProfileDetail = () => (
  <ProfileCardQueryView profile={useProfileCardDetail('me')}>
    {(detail) => <MyProfileCard detail={detail} />}
  </ProfileCardQueryView>
);

function MyProfileCard({ detail }: { detail: ProfileCardDetail }) {
  const { isLivenessVerified } = useLivenessVerification({ verification: detail.verification });
  const { handleOpenMbtiTestResultScreen, handleOpenPersonalityTestResultScreen } = useQnaTest({
    target: 'me',
    from: 'my-page',
    eventContext: 'my_profile',
  });
  return (
    <ProfileCardPage
      detail={detail}
      hero={(heroStyles) => (
        <ProfileCardHero
          detail={detail}
          isMyProfile
          isImageVerification={isLivenessVerified}
          {...heroStyles}
        />
      )}
      footer={(onLayout) => (
        <ProfileCardEditProfileButton
          onPress={() => safeRouter.navigate(ScreenName.MyPageProfileEditScreen)}
          onLayout={onLayout}
        />
      )}
    >
      <ProfileCardPersonalityTestSection
        mbti={detail.mbti}
        personalityTestDetails={detail.personalityTestDetails}
        onPressMbti={() => handleOpenMbtiTestResultScreen()}
        onPressPersonality={(categoryType) =>
          handleOpenPersonalityTestResultScreen({ categoryType })
        }
        containerStyle={styles.section}
      />
      <ProfileCardIntroduceSection
        introduction={detail.introduction}
        containerStyle={styles.section}
      />
      <ProfileCardSummarySection info={detail.info} containerStyle={styles.section} />
      <ProfileCardAbout detail={detail} />
    </ProfileCardPage>
  );
}

const styles = StyleSheet.create({ section: { marginTop: 32 } });
