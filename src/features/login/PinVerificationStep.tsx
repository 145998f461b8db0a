import { useEffect, useImperativeHandle, useRef } from 'react';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { ActivitySpinner } from '@/ui/components/ActivitySpinner';
import { CountdownTimer } from '@/ui/components/CountdownTimer';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { PinInput } from '@/ui/components/PinInput';
import type { PinInputHandle } from '@/ui/components/PinInput';
import { Typography } from '@/ui/components/Typography';

import { focusDelayMs, stepStyles } from './stepStyles';

export const codeLength = 4;
const codeLifeSeconds = 300;

export type PinVerificationStepHandle = {
  /** Empties the code and asks for it again. */
  resetPin: () => void;
  /** Asks for the code again and leaves the digits. */
  focusPin: () => void;
};

type PinVerificationStepProps = {
  formattedPhoneNumber: string;
  errorMessage?: string;
  isLoading: boolean;
  onChangeCode: (code: string) => void;
  onPressNotReceived: () => void;
  onTimeOut: () => void;
  ref?: Ref<PinVerificationStepHandle>;
};

export function PinVerificationStep({
  formattedPhoneNumber,
  errorMessage,
  isLoading,
  onChangeCode,
  onPressNotReceived,
  onTimeOut,
  ref,
}: PinVerificationStepProps) {
  const { t } = useTranslation();
  const pin = useRef<PinInputHandle>(null);

  useImperativeHandle(
    ref,
    () => ({
      resetPin: () => pin.current?.reset(),
      focusPin: () => pin.current?.focusLast(),
    }),
    [],
  );

  useEffect(() => {
    const timer = setTimeout(() => pin.current?.focus(), focusDelayMs);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={stepStyles.step}>
      <View style={styles.form}>
        <Typography variant="titleB" role="heading">
          {t('{{value}}(으)로 전송된 인증번호를 입력해주세요.t', { value: formattedPhoneNumber })}
        </Typography>
        <View style={styles.code}>
          <PinInput
            ref={pin}
            length={codeLength}
            autoFocus={false}
            label={t('인증번호.t')}
            textContentType="oneTimeCode"
            autoComplete="sms-otp"
            hasError={Boolean(errorMessage)}
            onChangeCode={onChangeCode}
          />
          {Boolean(errorMessage) && (
            <Typography variant="caption1M" color="noti-red" role="alert">
              {errorMessage}
            </Typography>
          )}
          <CountdownTimer durationInSeconds={codeLifeSeconds} onTimeOut={onTimeOut} />
          {isLoading && <ActivitySpinner />}
        </View>
      </View>
      <View style={stepStyles.buttons}>
        <MirvoButton type="text" size="large" onPress={onPressNotReceived}>
          {t('인증번호를 받지 못했어요.t')}
        </MirvoButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 28 },
  code: { alignItems: 'center', gap: 12 },
});
