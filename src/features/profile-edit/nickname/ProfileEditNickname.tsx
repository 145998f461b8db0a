import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useCountry } from '@/core/market';
import { findNicknameFault, MAX_NICKNAME_LENGTH } from '@/core/profile/textRules';
import { useMyProfile } from '@/core/session';
import { AnswerInput } from '@/ui/components/AnswerInput';
import { MirvoButton } from '@/ui/components/MirvoButton';

import { ProfileEditFormScreen } from '../ProfileEditFormScreen';
import { ProfileEditScreenTitle } from '../ProfileEditScreenTitle';
import { remountWithProfile } from '../remountWithProfile';
import { useChangeNickname } from './useChangeNickname';

function ProfileEditNickname() {
  const { t } = useTranslation();
  const { country } = useCountry();
  const { data: myProfile } = useMyProfile();
  const current = myProfile?.data.profile.nickname;
  const [typed, setTyped] = useState(current ?? '');
  const [isEdited, setIsEdited] = useState(false);
  const { changeNickname, isChanging } = useChangeNickname();

  const nickname = typed.slice(0, MAX_NICKNAME_LENGTH);
  const fault = findNicknameFault(typed, country);
  const isCurrent = isEdited && nickname === current;
  const errorText = isCurrent
    ? t('현재 사용 중인 닉네임이에요.t')
    : fault && t(fault.key, { value: fault.value });

  const changeText = (text: string) => {
    setTyped(text);
    setIsEdited(true);
  };

  // Whoever has been refused can try again, or another name.
  const handlePressChangeNickname = () => changeNickname(nickname, current).catch(() => undefined);

  return (
    <ProfileEditFormScreen
      BottomComponent={
        <MirvoButton
          size="large"
          disabled={!isEdited || errorText !== undefined || nickname === ''}
          loadingIndicatorVisible={isChanging}
          onPress={handlePressChangeNickname}
        >
          {t('닉네임 변경.t')}
        </MirvoButton>
      }
    >
      <ProfileEditScreenTitle title={t('닉네임을 변경하시겠어요?.t')} />
      <View style={styles.answer}>
        <AnswerInput
          autoFocus
          variant="bigTitleB"
          fontFamily="PretendardBold"
          placeholder={t('새 닉네임.t')}
          placeholderTextColor="black-op-20"
          value={nickname}
          errorText={errorText}
          onChangeText={changeText}
          onClear={() => changeText('')}
        />
      </View>
    </ProfileEditFormScreen>
  );
}

const styles = StyleSheet.create({ answer: { paddingTop: 12, paddingHorizontal: 16 } });

export const ProfileEditNicknameScreen = remountWithProfile(ProfileEditNickname);
