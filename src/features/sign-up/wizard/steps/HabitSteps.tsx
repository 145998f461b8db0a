import { useTranslation } from 'react-i18next';

import type { Habit } from '@/core/api/records/person';
import { drinkingOptions, smokingOptions, type HabitOption } from '@/core/profile/habitOptions';

import type { ProfileDraft } from '../../state/signupAtoms';
import { ProfileStep } from '../kit/ProfileStep';
import type { ProfileStepContract } from '../stepContract';
import { useStepEntryEventLog } from '../useStepEntryEventLog';

type HabitStepProps<Key extends Habit> = ProfileStepContract<Key | null> & {
  title: string;
  options: readonly HabitOption<Key>[];
};

/** One tap answers and goes on. */
function HabitStep<Key extends Habit>({
  title,
  options,
  value,
  onChange,
  onNext,
}: HabitStepProps<Key>) {
  const { t } = useTranslation();
  const leaveWith = (answer: Key | null) => {
    onChange(answer);
    onNext();
  };
  return (
    <ProfileStep
      title={title}
      bottom={
        <ProfileStep.SkipButton label={t('다음에 입력할게요.t')} onPress={() => leaveWith(null)} />
      }
    >
      <ProfileStep.SelectList
        options={options.map(({ key, label }) => ({ key, label: t(label) }))}
        selectedKey={value}
        onSelect={leaveWith}
      />
    </ProfileStep>
  );
}

export function DrinkingStep(step: ProfileStepContract<ProfileDraft['drinking']>) {
  const { t } = useTranslation();
  useStepEntryEventLog('view_signup_drinking_page', step.isActive ?? false);
  return <HabitStep {...step} title={t('술은 얼마나 드시나요?.t')} options={drinkingOptions} />;
}

export function SmokingStep(step: ProfileStepContract<ProfileDraft['smoking']>) {
  const { t } = useTranslation();
  useStepEntryEventLog('view_signup_smoking_page', step.isActive ?? false);
  return <HabitStep {...step} title={t('흡연 하시나요?.t')} options={smokingOptions} />;
}
