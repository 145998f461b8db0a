import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { clampHeight, FIRST_HEIGHT_DIGIT, HEIGHT_DIGITS, isHeight } from '@/core/profile/height';
import { PinInput, type PinInputHandle } from '@/ui/components/PinInput';
import { Typography } from '@/ui/components/Typography';

import { ProfileStep } from '../kit/ProfileStep';
import type { ProfileStepContract } from '../stepContract';
import { useStepEntryEventLog } from '../useStepEntryEventLog';

export function HeightStep({
  isActive = false,
  value,
  onChange,
  onNext,
}: ProfileStepContract<number | undefined, number | null>) {
  const { t } = useTranslation();
  const slots = useRef<PinInputHandle>(null);
  useStepEntryEventLog('view_signup_height_page', isActive);

  const isValid = isHeight(value);

  const startTyping = useEffectEvent(() => {
    if (isValid) return;
    slots.current?.setCode(FIRST_HEIGHT_DIGIT);
    slots.current?.focus();
  });
  useEffect(() => {
    if (isActive) startTyping();
  }, [isActive]);

  const clamp = (code: string) => {
    const height = clampHeight(Number(code));
    if (height !== Number(code)) slots.current?.setCode(String(height));
  };

  return (
    <ProfileStep
      title={t('키를 알려주세요.t')}
      bottom={
        <ProfileStep.BottomButtonGroup
          confirmLabel={t('다음.t')}
          skipLabel={t('다음에 입력할게요.t')}
          value={value}
          disabledConfirm={!isValid}
          onConfirm={onNext}
          onSkip={() => {
            onChange(null);
            onNext();
          }}
        />
      }
    >
      <View style={styles.row}>
        <PinInput
          ref={slots}
          length={HEIGHT_DIGITS}
          autoFocus={false}
          textContentType="none"
          autoComplete="off"
          label={t('키를 알려주세요.t')}
          initialValue={value === undefined ? FIRST_HEIGHT_DIGIT : String(value)}
          onChangeCode={(code) => onChange(code.length === HEIGHT_DIGITS ? Number(code) : null)}
          onFilled={clamp}
        />
        <Typography variant="bigTitleB" color="mirvo-purple">
          cm
        </Typography>
      </View>
    </ProfileStep>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
