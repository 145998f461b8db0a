import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useCountry } from '@/core/market';
import type { RouteParams } from '@/core/navigation/routeParams';
import { findWordsFault, MAX_WORDS_LENGTH } from '@/core/profile/textRules';
import { useMyProfile } from '@/core/session';
import { AnswerInput } from '@/ui/components/AnswerInput';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { withRouteParams } from '@/ui/navigation/withRouteParams';

import { ProfileEditFormScreen } from '../ProfileEditFormScreen';
import { ProfileEditScreenTitle } from '../ProfileEditScreenTitle';
import { remountWithProfile } from '../remountWithProfile';
import { useFieldSaving } from '../useFieldSaving';
import { useSpacedName } from '../useSpacedName';
import { textFields, type TextFieldKey } from './textFields';

function TextEditor({ textType }: { textType: TextFieldKey }) {
  const { t } = useTranslation();
  const { country } = useCountry();
  const { data: myProfile } = useMyProfile();
  const stored = myProfile?.data.profile.property[textType] ?? '';
  const [text, setText] = useState(stored);
  /** What the user typed last, also where the field didn't take it: the message is about this. */
  const [typed, setTyped] = useState(stored);
  const name = t(textFields[textType].name);
  const spaced = useSpacedName();
  const { save, isSaving, isUnsure, leave } = useFieldSaving(spaced(name));

  const fault = findWordsFault(typed, country);

  const changeText = (next: string) => {
    setTyped(next);
    if (next.length <= MAX_WORDS_LENGTH) setText(next.trimStart());
  };

  const handleConfirm = async () => {
    const value = text.trim();
    if (value === stored && !isUnsure) leave();
    else await save({ [textType]: value });
  };

  return (
    <ProfileEditFormScreen
      BottomComponent={
        <MirvoButton
          size="large"
          disabled={fault !== undefined || !myProfile}
          loadingIndicatorVisible={isSaving}
          onPress={handleConfirm}
        >
          {t('완료.t')}
        </MirvoButton>
      }
    >
      <ProfileEditScreenTitle title={t(textFields[textType].title)} />
      <View style={styles.answer}>
        <AnswerInput
          autoFocus
          variant="bigTitleB"
          fontFamily="PretendardBold"
          placeholder={name}
          placeholderTextColor="black-op-20"
          value={text}
          errorText={fault && t(fault.key, { value: fault.value })}
          onChangeText={changeText}
          onClear={() => changeText('')}
        />
      </View>
    </ProfileEditFormScreen>
  );
}

const isTextField = (name: unknown): name is TextFieldKey =>
  typeof name === 'string' && Object.hasOwn(textFields, name);

const readTextType = ({ textType }: RouteParams) =>
  isTextField(textType) ? { textType } : undefined;

const styles = StyleSheet.create({ answer: { paddingTop: 12, paddingHorizontal: 16 } });

export const ProfileEditTextTypeScreen = withRouteParams(
  readTextType,
  remountWithProfile(TextEditor),
);
