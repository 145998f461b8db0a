import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { clampHeight, FIRST_HEIGHT_DIGIT, HEIGHT_DIGITS, isHeight } from '@/core/profile/height';
import { useMyProfile } from '@/core/session';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { PinInput, type PinInputHandle } from '@/ui/components/PinInput';
import { Typography } from '@/ui/components/Typography';

import { ProfileEditFormScreen } from '../ProfileEditFormScreen';
import { ProfileEditScreenTitle } from '../ProfileEditScreenTitle';
import { remountWithProfile } from '../remountWithProfile';
import { useFieldSaving } from '../useFieldSaving';

function ProfileEditHeight() {
  const { t } = useTranslation();
  const { data: myProfile } = useMyProfile();
  const height = myProfile?.data.profile.property.height;
  const stored = height ? String(height) : '';
  const [entry, setEntry] = useState(stored || FIRST_HEIGHT_DIGIT);
  const slots = useRef<PinInputHandle>(null);
  const { save, isSaving, isUnsure, leave } = useFieldSaving(t('키.t'));

  const handleFilled = (code: string) => {
    const clamped = String(clampHeight(Number(code)));
    if (clamped !== code) slots.current?.setCode(clamped);
  };

  const handleConfirm = async () => {
    if (entry === stored && !isUnsure) leave();
    else if (isHeight(Number(entry))) await save({ height: Number(entry) });
  };

  return (
    <ProfileEditFormScreen
      BottomComponent={
        <MirvoButton
          size="large"
          disabled={entry.length !== HEIGHT_DIGITS || !myProfile}
          loadingIndicatorVisible={isSaving}
          onPress={handleConfirm}
        >
          {t('완료.t')}
        </MirvoButton>
      }
    >
      <ProfileEditScreenTitle title={t('키를 알려주세요.t')} />
      <View style={styles.row}>
        <PinInput
          ref={slots}
          length={HEIGHT_DIGITS}
          label={t('키를 알려주세요.t')}
          textContentType="none"
          autoComplete="off"
          initialValue={entry}
          onChangeCode={setEntry}
          onFilled={handleFilled}
        />
        <Typography variant="titleB" color="mirvo-purple">
          cm
        </Typography>
      </View>
    </ProfileEditFormScreen>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingTop: 28,
  },
});

export const ProfileEditHeightScreen = remountWithProfile(ProfileEditHeight);
