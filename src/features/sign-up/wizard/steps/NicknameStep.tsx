import { useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { useCountry } from '@/core/market';
import { findNicknameFault, MAX_NICKNAME_LENGTH } from '@/core/profile/textRules';
import type { TextField } from '@/ui/components/MirvoTextInput';

import { useProfileDraft } from '../../state/useProfileDraft';
import { ProfileStep } from '../kit/ProfileStep';
import { toDateText } from '../rules/birthday';
import type { ProfileStepContract } from '../stepContract';
import { useStepEntryEventLog } from '../useStepEntryEventLog';
import { useStepEntryUserProperty } from '../useStepEntryUserProperty';
import { useFocusWhenEmpty } from './useFocusWhenEmpty';

export function NicknameStep({
  isActive = false,
  value,
  onChange,
  onNext,
}: ProfileStepContract<string>) {
  const { t } = useTranslation();
  const { country } = useCountry();
  const { birthday } = useProfileDraft().draft;
  const field = useRef<TextField>(null);
  useStepEntryEventLog('view_signup_nickname_page', isActive);
  useStepEntryUserProperty('birthday', birthday && toDateText(birthday), isActive);
  useFocusWhenEmpty(field, isActive, value);

  const fault = findNicknameFault(value, country);

  return (
    <ProfileStep
      title={t('닉네임을 입력해주세요.t')}
      bottom={
        <ProfileStep.PrimaryButton
          label={t('다음.t')}
          disabled={value === '' || fault !== undefined}
          onPress={onNext}
        />
      }
    >
      <ProfileStep.TextInput
        ref={field}
        placeholder={t('닉네임.t')}
        fontSize={26}
        lineHeight={32}
        // One more than allowed, so that the user learns of the limit instead of typing in vain.
        maxLength={MAX_NICKNAME_LENGTH + 1}
        value={value}
        errorText={fault && t(fault.key, { value: fault.value })}
        onChangeText={onChange}
        onClear={() => {
          onChange('');
          field.current?.focus();
        }}
      />
    </ProfileStep>
  );
}
