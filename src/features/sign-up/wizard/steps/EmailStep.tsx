import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useCountry } from '@/core/market';
import { sleep } from '@/core/sleep';
import { deviceKeyboard } from '@/platform/keyboard';
import type { TextField } from '@/ui/components/MirvoTextInput';
import { useBottomSheet } from '@/ui/sheets/useBottomSheet';

import { ProfileStep } from '../kit/ProfileStep';
import { completeEmail, isEmail } from '../rules/email';
import { emailDomains, sampleEmail } from '../rules/emailDomains';
import type { ProfileStepContract } from '../stepContract';
import { useStepEntryEventLog } from '../useStepEntryEventLog';
import { EmailCompletionList } from './EmailCompletionList';
import { useFocusWhenEmpty } from './useFocusWhenEmpty';

/** The sheet would otherwise open into the keyboard's leaving. */
const KEYBOARD_MS = 100;

export function EmailStep({
  isActive = false,
  value,
  onChange,
  onNext,
}: ProfileStepContract<string>) {
  const { t } = useTranslation();
  const { selectByCountry } = useCountry();
  const bottomSheet = useBottomSheet();
  const field = useRef<TextField>(null);
  const [isCompletionPicked, setCompletionPicked] = useState(() => isEmail(value));
  useStepEntryEventLog('view_signup_email_page', isActive);
  useFocusWhenEmpty(field, isActive, value);

  const isValid = isEmail(value);

  const change = (email: string, isPicked: boolean) => {
    onChange(email);
    setCompletionPicked(isPicked);
  };

  const askToConfirm = async () => {
    deviceKeyboard.dismiss();
    await sleep(KEYBOARD_MS);
    bottomSheet.open({
      title: t('{{value}}이 확실한가요?.t', { value }),
      description: t('계정복구 시 인증을 위해 꼭 필요해요.t'),
      primaryButton: {
        label: t('네, 확실해요.t'),
        onPress: () => {
          onNext();
          return true;
        },
      },
      secondaryButton: { label: t('아니요, 다시 입력할게요.t'), onPress: () => true },
    });
  };

  return (
    <ProfileStep
      title={t('이메일 주소를 입력해주세요.t')}
      description={t('번호 이동 등 계정 확인을 위해 필요해요.t')}
      bottom={
        <ProfileStep.PrimaryButton
          label={t('다음.t')}
          disabled={!isValid}
          onPress={() => void askToConfirm()}
        />
      }
    >
      <ProfileStep.TextInput
        ref={field}
        label={t('이메일.t')}
        placeholder={selectByCountry(sampleEmail)}
        keyboardType="email-address"
        autoComplete="email"
        textContentType="emailAddress"
        autoCapitalize="none"
        autoCorrect={false}
        fontSize={26}
        lineHeight={32}
        value={value}
        errorText={value !== '' && !isValid ? t('이메일 형식이 올바르지 않아요.t') : undefined}
        onChangeText={(text) => change(text.replace(/\s/g, ''), false)}
        onClear={() => {
          change('', false);
          field.current?.focus();
        }}
      />
      {value !== '' && !isCompletionPicked && (
        <EmailCompletionList
          emails={selectByCountry(emailDomains).map((domain) => completeEmail(value, domain))}
          onPick={(email) => change(email, true)}
        />
      )}
    </ProfileStep>
  );
}
