import { useTranslation } from 'react-i18next';

import type { Gender } from '@/core/api/records/common';

import { ProfileStep } from '../kit/ProfileStep';
import type { ProfileStepContract } from '../stepContract';
import { useStepEntryEventLog } from '../useStepEntryEventLog';
import { useStepEntryUserProperty } from '../useStepEntryUserProperty';
import { genderLabels } from './genderOptions';

type PreferredGenderStepProps = ProfileStepContract<Gender[]> & { userGender?: Gender };

export function PreferredGenderStep({
  isActive = false,
  userGender,
  value,
  onChange,
  onNext,
}: PreferredGenderStepProps) {
  const { t } = useTranslation();
  useStepEntryEventLog('view_signup_preferred_gender_page', isActive);
  useStepEntryUserProperty('gender', userGender, isActive);

  const order: Gender[] = userGender === 'M' ? ['F', 'M'] : ['M', 'F'];
  const toggle = (gender: Gender) =>
    onChange(
      value.includes(gender) ? value.filter((other) => other !== gender) : [...value, gender],
    );

  return (
    <ProfileStep
      title={t('어떤 성별의 친구를 만나고 싶나요?.t')}
      bottom={
        <ProfileStep.PrimaryButton
          label={t('다음.t')}
          disabled={value.length === 0}
          onPress={onNext}
        />
      }
    >
      <ProfileStep.CheckboxList
        options={order.map((key) => ({ key, label: t(genderLabels[key]) }))}
        selectedKeys={new Set(value)}
        onToggle={toggle}
      />
    </ProfileStep>
  );
}
