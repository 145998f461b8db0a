import { useRef } from 'react';

import type { Gender } from '@/core/api/records/common';
import { useCountry } from '@/core/market';
import { safeRouter } from '@/core/navigation/safeRouter';
import { MirvoPager, type MirvoPagerHandle } from '@/ui/components/MirvoPager';
import { runAfterKeyboardDismiss } from '@/ui/hooks/runAfterKeyboardDismiss';

import { resetSignupPromptQnaAtoms, type ProfileDraft } from '../state/signupAtoms';
import { useProfileDraft } from '../state/useProfileDraft';
import { ProfileInsertStep } from './ProfileInsertStep';
import { profileInsertStepKeysByCountry } from './profileInsertStepKeys';
import { ProfileStepProgressBar } from './ProfileStepProgressBar';
import { otherGender } from './steps/genderOptions';
import { WizardFrame } from './WizardFrame';

type ProfileInsertContainerProps = { onProfileInsertCompleted?: (draft: ProfileDraft) => void };

/** Asks a new user for one field of the profile after the other. */
export function ProfileInsertContainer({ onProfileInsertCompleted }: ProfileInsertContainerProps) {
  const { country } = useCountry();
  const { draft, changeDraft, isHydrated } = useProfileDraft();
  const pager = useRef<MirvoPagerHandle>(null);

  const stepKeys = profileInsertStepKeysByCountry[country];
  const lastIndex = stepKeys.length - 1;
  // The draft may come from the other market, which has more pages.
  const stepIndex = Math.min(draft.stepIndex, lastIndex);

  const goNext = () =>
    runAfterKeyboardDismiss(() => {
      if (stepIndex < lastIndex) pager.current?.scrollToIndex({ index: stepIndex + 1 });
      else onProfileInsertCompleted?.(draft);
    });

  const goBack = () =>
    runAfterKeyboardDismiss(() => {
      if (stepIndex > 0) pager.current?.scrollToIndex({ index: stepIndex - 1 });
      else safeRouter.back();
    });

  const changeGender = (gender: Gender) => {
    if (draft.gender && draft.gender !== gender) resetSignupPromptQnaAtoms();
    changeDraft({ gender, preferredGenders: [otherGender(gender)] });
  };

  if (!isHydrated) return null;
  return (
    <WizardFrame onPressBack={goBack}>
      <MirvoPager
        ref={pager}
        data={stepKeys}
        keyExtractor={(key) => key}
        initialPage={stepIndex}
        onChangeIndex={({ index }) => changeDraft({ stepIndex: index })}
        renderItem={({ item, index }) => (
          <ProfileInsertStep
            stepKey={item}
            isActive={index === stepIndex}
            draft={draft}
            onChangeDraft={changeDraft}
            onChangeGender={changeGender}
            onNext={goNext}
          />
        )}
      />
      <ProfileStepProgressBar value={(stepIndex + 1) / stepKeys.length} />
    </WizardFrame>
  );
}
