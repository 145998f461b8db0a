import type { Gender } from '@/core/api/records/common';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';

import { useProfileDraft } from '../state/useProfileDraft';
import { navigateToMbtiResultIfReady } from './navigateToMbtiResultIfReady';
import { GenderStep } from './steps/GenderStep';
import { otherGender } from './steps/genderOptions';
import { WizardFrame } from './WizardFrame';

/** What the MBTI test needs to know beforehand; a guest may take it, too. */
export function ProfileGenderOnlyContainerJP() {
  const { draft, changeDraft } = useProfileDraft();

  const changeGender = (gender: Gender) => {
    if (gender === draft.gender) return;
    changeDraft({ gender, preferredGenders: [otherGender(gender)] });
  };

  const goNext = () => {
    if (!navigateToMbtiResultIfReady(draft.mbtiDetail)) safeRouter.navigate(ScreenName.MbtiScreen);
  };

  const goBack = () => {
    if (safeRouter.canGoBack()) safeRouter.back();
    else safeRouter.replace(ScreenName.IntroScreen);
  };

  return (
    <WizardFrame onPressBack={goBack}>
      <GenderStep isActive value={draft.gender} onChange={changeGender} onNext={goNext} />
    </WizardFrame>
  );
}
