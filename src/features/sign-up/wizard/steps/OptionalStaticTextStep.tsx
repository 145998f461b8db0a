import { useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { useCountry } from '@/core/market';
import { findWordsFault, MAX_WORDS_LENGTH } from '@/core/profile/textRules';
import type { TextField } from '@/ui/components/MirvoTextInput';

import { ProfileStep } from '../kit/ProfileStep';
import type { ProfileStepContract } from '../stepContract';
import { useFocusWhenEmpty } from './useFocusWhenEmpty';

type OptionalStaticTextStepProps = ProfileStepContract<string | undefined, string | null> & {
  title: string;
  placeholder: string;
};

/** A question that is answered in a few words, or not at all. */
export function OptionalStaticTextStep({
  isActive = false,
  title,
  placeholder,
  value = '',
  onChange,
  onNext,
}: OptionalStaticTextStepProps) {
  const { t } = useTranslation();
  const { country } = useCountry();
  const field = useRef<TextField>(null);
  useFocusWhenEmpty(field, isActive, value);

  const fault = findWordsFault(value, country);
  const leaveWith = (answer: string | null) => {
    onChange(answer);
    onNext();
  };

  return (
    <ProfileStep
      title={title}
      bottom={
        <ProfileStep.BottomButtonGroup
          confirmLabel={t('다음.t')}
          skipLabel={t('다음에 입력할게요.t')}
          value={value}
          disabledConfirm={fault !== undefined}
          onConfirm={() => leaveWith(value.trim())}
          onSkip={() => leaveWith(null)}
        />
      }
    >
      <ProfileStep.TextInput
        ref={field}
        placeholder={placeholder}
        fontSize={32}
        lineHeight={36}
        // One more than allowed, so that the user learns of the limit instead of typing in vain.
        maxLength={MAX_WORDS_LENGTH + 1}
        value={value}
        errorText={fault && t(fault.key, { value: fault.value })}
        onChangeText={(text) => onChange(text.trimStart() || null)}
        onClear={() => {
          onChange(null);
          field.current?.focus();
        }}
      />
    </ProfileStep>
  );
}
