import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useCountry } from '@/core/market';
import { callingCodes } from '@/core/phone/getLibPhoneNumber';
import { deviceKeyboard } from '@/platform/keyboard';
import { ClearButton } from '@/ui/components/ClearButton';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { MirvoTextInput } from '@/ui/components/MirvoTextInput';
import type { TextField } from '@/ui/components/MirvoTextInput';
import { Typography } from '@/ui/components/Typography';

import { editPhoneNumber, formatPhoneNumber, isCompletePhoneNumber } from './formatPhoneNumber';
import { focusDelayMs, stepStyles } from './stepStyles';

type PhoneNumberStepProps = {
  defaultPhoneNumber?: string;
  customTitle?: string;
  cancelButtonText?: string;
  isLoading: boolean;
  /** Receives the number as shown, with its dashes. */
  onRequestVerificationCode: (phoneNumber: string) => void;
  onPressCancelButton: () => void;
};

export function PhoneNumberStep({
  defaultPhoneNumber = '',
  customTitle,
  cancelButtonText,
  isLoading,
  onRequestVerificationCode,
  onPressCancelButton,
}: PhoneNumberStepProps) {
  const { t } = useTranslation();
  const { country, selectByCountry } = useCountry();
  const [phoneNumber, setPhoneNumber] = useState(() => formatPhoneNumber(defaultPhoneNumber));
  const field = useRef<TextField>(null);
  const market = selectByCountry({
    KR: { flag: '🇰🇷', placeholder: '010-0000-0000' },
    JP: { flag: '🇯🇵', placeholder: '080-0000-0000' },
  });

  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), focusDelayMs);
    return () => clearTimeout(timer);
  }, []);

  const isComplete = isCompletePhoneNumber(phoneNumber);
  const request = () => {
    if (!isComplete || isLoading) return;
    deviceKeyboard.dismiss();
    onRequestVerificationCode(phoneNumber);
  };
  const clear = () => {
    setPhoneNumber('');
    field.current?.focus();
  };

  return (
    <View style={stepStyles.step}>
      <View style={styles.form}>
        <Typography variant="titleB" role="heading">
          {customTitle || t('전화번호를 입력해주세요.t')}
        </Typography>
        <MirvoTextInput
          ref={field}
          variant="bigTitleB"
          color="mirvo-purple"
          label={t('전화번호.t')}
          placeholder={market.placeholder}
          placeholderTextColor="black-op-20"
          keyboardType="phone-pad"
          autoComplete="tel-national"
          textContentType="telephoneNumber"
          value={phoneNumber}
          onChangeText={(text) =>
            setPhoneNumber(editPhoneNumber(phoneNumber, text, callingCodes[country]))
          }
          onSubmitEditing={request}
          left={<Typography variant="bigTitleB">{market.flag}</Typography>}
          right={
            phoneNumber !== '' ? <ClearButton size={24} hitSlop={4} onPress={clear} /> : undefined
          }
        />
      </View>
      <View style={stepStyles.buttons}>
        <MirvoButton
          type="contained"
          size="large"
          disabled={!isComplete || isLoading}
          loadingIndicatorVisible={isLoading}
          onPress={request}
        >
          {t('인증번호 받기.t')}
        </MirvoButton>
        {cancelButtonText ? (
          <MirvoButton type="text" size="large" onPress={onPressCancelButton}>
            {cancelButtonText}
          </MirvoButton>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 28 } });
