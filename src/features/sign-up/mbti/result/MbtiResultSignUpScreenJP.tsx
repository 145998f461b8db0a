import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useSession } from '@/core/session';
import { MbtiChemiList } from '@/features/personality-tests/mbti/MbtiChemiList';

import { useProfileDraft } from '../../state/useProfileDraft';
import { MbtiSignUpMatchTeaser, type MatchTeaserHandle } from '../teaser/MbtiSignUpMatchTeaser';
import { MbtiSignUpReviews } from '../teaser/MbtiSignUpReviews';
import { MbtiBestChemistryCards } from './MbtiBestChemistryCards';
import { MbtiResultSignUpFrame } from './MbtiResultSignUpFrame';

/** The type that a new user has tested as, and what awaits them; guests sign up from here. */
export function MbtiResultSignUpScreenJP({ mbti }: { mbti: string }) {
  const { t } = useTranslation();
  const isGuest = useSession().accessToken === '';
  const { draft, changeDraft } = useProfileDraft();
  const teaser = useRef<MatchTeaserHandle>(null);

  const retake = () => {
    changeDraft({ mbti: undefined, mbtiDetail: undefined });
    safeRouter.replace(ScreenName.MbtiScreen);
  };

  const continueSignUp = () => {
    if (mbti !== draft.mbti) changeDraft({ mbti });
    if (isGuest) safeRouter.push(ScreenName.SignupScreen);
    else safeRouter.navigate(ScreenName.ProfileEditWebViewScreen);
  };

  // The rolling cards would make the page's own movement stutter.
  const pause = () => teaser.current?.pause();
  const resume = () => teaser.current?.resume();

  return (
    <MbtiResultSignUpFrame
      mbti={mbti}
      continueLabel={isGuest ? t('지금 시작하기.t') : t('이어서 가입하기.t')}
      onContinue={continueSignUp}
      onRetake={retake}
      movementEvents={{
        onScrollBeginDrag: pause,
        onScrollEndDrag: resume,
        onMomentumScrollBegin: pause,
        onMomentumScrollEnd: resume,
      }}
    >
      {({ mbtiItems }) => (
        <>
          <MbtiBestChemistryCards mbti={mbti} />
          <MbtiChemiList mbti={mbti} mbtiItems={mbtiItems} containerStyle={styles.chemistry} />
          <MbtiSignUpReviews />
          <MbtiSignUpMatchTeaser ref={teaser} myMbti={mbti} />
          <View style={styles.gap} />
        </>
      )}
    </MbtiResultSignUpFrame>
  );
}

const styles = StyleSheet.create({
  chemistry: { alignItems: 'center', marginTop: 22 },
  gap: { height: 24 },
});
