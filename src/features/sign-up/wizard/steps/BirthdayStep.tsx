import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { ClearButton } from '@/ui/components/ClearButton';
import type { TextField } from '@/ui/components/MirvoTextInput';
import { Typography } from '@/ui/components/Typography';

import type { Birthday } from '../../state/signupAtoms';
import { ProfileStep } from '../kit/ProfileStep';
import type { ProfileStepContract } from '../stepContract';
import { useStepEntryEventLog } from '../useStepEntryEventLog';
import { BirthdayDigitField } from './BirthdayDigitField';
import { useBirthdayValidation } from './useBirthdayValidation';

const noBirthday: Birthday = { year: '', month: '', day: '' };

/** No month has a second digit after these. */
const isWholeMonth = (month: string) => month.length === 2 || /^[2-9]$/.test(month);

export function BirthdayStep({
  isActive = false,
  value: birthday = noBirthday,
  onChange,
  onNext,
}: ProfileStepContract<Birthday | undefined, Birthday>) {
  const { t } = useTranslation();
  const year = useRef<TextField>(null);
  const month = useRef<TextField>(null);
  const day = useRef<TextField>(null);
  useStepEntryEventLog('view_signup_birthday_page', isActive);

  const isEmpty = birthday.year + birthday.month + birthday.day === '';
  useEffect(() => {
    if (isActive && isEmpty) year.current?.focus();
  }, [isActive, isEmpty]);

  const { isFieldValid, errorText } = useBirthdayValidation(birthday);

  // A keyboard still handles the key that it reports: the field that takes over must not receive it.
  const focusNextFrame = (field: typeof year) =>
    requestAnimationFrame(() => field.current?.focus());

  return (
    <ProfileStep
      title={t('생일을 알려주세요.t')}
      description={t('변경이 불가하니 신중히 입력해주세요.t')}
      bottom={
        <ProfileStep.PrimaryButton label={t('다음.t')} disabled={!isFieldValid} onPress={onNext} />
      }
    >
      <View style={styles.row}>
        <BirthdayDigitField
          ref={year}
          placeholder="0000"
          label={t('년.t')}
          value={birthday.year}
          onChangeText={(digits) => {
            onChange({ ...birthday, year: digits });
            if (digits.length === 4) focusNextFrame(month);
          }}
        />
        <BirthdayDigitField
          ref={month}
          placeholder="00"
          label={t('월#달력.t')}
          value={birthday.month}
          onChangeText={(digits) => {
            onChange({ ...birthday, month: digits });
            if (isWholeMonth(digits)) day.current?.focus();
          }}
          onLeaveBackwards={() => focusNextFrame(year)}
        />
        <BirthdayDigitField
          ref={day}
          placeholder="00"
          label={t('일.t')}
          value={birthday.day}
          onChangeText={(digits) => onChange({ ...birthday, day: digits })}
          onLeaveBackwards={() => focusNextFrame(month)}
        />
        {!isEmpty && (
          <ClearButton
            icon="RoundClose"
            hitSlop={8}
            style={styles.clear}
            onPress={() => {
              onChange(noBirthday);
              year.current?.focus();
            }}
          />
        )}
      </View>
      {errorText ? (
        <Typography variant="caption1M" color="noti-red" role="alert" style={styles.error}>
          {errorText}
        </Typography>
      ) : null}
    </ProfileStep>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  clear: { marginLeft: 'auto' },
  error: { marginTop: 6 },
});
