import { useTranslation } from 'react-i18next';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { MbtiChemiGraph } from '@/features/personality-tests/mbti/MbtiChemiGraph';
import { MbtiChemiList } from '@/features/personality-tests/mbti/MbtiChemiList';
import { useGoToSubMbti } from '@/features/personality-tests/mbti/useGoToSubMbti';

import { useProfileDraft } from '../../state/useProfileDraft';
import { MbtiResultSignUpFrame } from './MbtiResultSignUpFrame';
import type { MbtiResultSignUpScreenProps } from './mbtiResultSignUpProps';

/** The type that a new user has tested as, or the other type of the pair. */
export function MbtiResultSignUpScreenKR({
  mbti,
  subMbti,
  purity,
  isSub = false,
}: MbtiResultSignUpScreenProps) {
  const { t } = useTranslation();
  const { draft, changeDraft } = useProfileDraft();
  const goToSubMbti = useGoToSubMbti({ screenName: 'MbtiTestResultSubScreen', mbti, subMbti });

  const retake = () => {
    changeDraft({ mbti: undefined, mbtiDetail: undefined });
    // The page of the other type lies on the main one.
    safeRouter.dismiss(isSub ? 2 : 1);
    safeRouter.navigate(ScreenName.MbtiTestSelectScreen);
  };

  const continueSignUp = () => {
    const mainMbti = isSub ? subMbti : mbti;
    if (mainMbti && mainMbti !== draft.mbti) changeDraft({ mbti: mainMbti });
    safeRouter.navigate(ScreenName.SyncPromptQnaSignUpScreen);
  };

  return (
    <MbtiResultSignUpFrame
      mbti={mbti}
      hasTopNavigation={isSub}
      continueLabel={t('이어서 가입하기.t')}
      onContinue={continueSignUp}
      onRetake={retake}
    >
      {({ mbtiItems }) => (
        <>
          <MbtiChemiList mbti={mbti} mbtiItems={mbtiItems} />
          {!isSub && purity ? (
            <MbtiChemiGraph
              mbti={mbti}
              subMbti={subMbti}
              purity={purity}
              onClickSubMbti={goToSubMbti}
            />
          ) : null}
        </>
      )}
    </MbtiResultSignUpFrame>
  );
}
