import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { createQueryKey, useDataSource } from '@/core/api';
import { useParams } from '@/core/navigation/useParams';
import { useMyProfile } from '@/core/session';
import { ActivitySpinner } from '@/ui/components/ActivitySpinner';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { Stack } from '@/ui/components/Stack';
import { MirvoColor } from '@/ui/tokens/colors';
import { textStyles } from '@/ui/tokens/textStyles';

import { ProfileEditScreenTitle } from '../ProfileEditScreenTitle';
import { remountWithProfile } from '../remountWithProfile';
import { useFieldSaving } from '../useFieldSaving';
import { useSpacedName } from '../useSpacedName';
import { findChoiceField, type ChoiceFieldKey } from './choiceFields';

const PRESSED = '#D6D6D6';

/** One tap answers and saves. */
function ProfileEditSelectType() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { apiClient } = useDataSource();
  const { selectType } = useParams<{ selectType: ChoiceFieldKey }>();
  const field = findChoiceField(selectType);
  const isReligion = selectType === 'religion';
  const { data: religions } = useQuery({
    queryKey: createQueryKey('Religion'),
    queryFn: () => apiClient.profile.getReligion(),
    enabled: isReligion,
  });
  const { data: myProfile } = useMyProfile();
  const stored = selectType && myProfile?.data.profile.property[selectType];
  const [selected, setSelected] = useState(stored);
  const spaced = useSpacedName();
  const { save, isSaving } = useFieldSaving(field ? spaced(t(field.name)) : '');

  const options: [key: string, label: string][] = isReligion
    ? Object.entries(religions?.data.resource ?? {})
    : (field?.options ?? []).map(({ key, label }) => [key, t(label)]);

  const handleSelect = async (key: string) => {
    if (!selectType || isSaving) return;
    setSelected(key);
    await save({ [selectType]: key });
  };

  return (
    <Stack.View HeaderRightComponent={isSaving && <ActivitySpinner style={styles.spinner} />}>
      <ProfileEditScreenTitle title={field ? t(field.title) : ''} />
      <ScrollView
        role="radiogroup"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[
          styles.options,
          isReligion ? { paddingBottom: bottom + 8 } : styles.centred,
        ]}
      >
        {options.map(([key, label]) => {
          const isSelected = key === selected;
          return (
            <MirvoButton
              key={key}
              type="custom"
              role="radio"
              aria-checked={isSelected}
              onPress={() => handleSelect(key)}
              style={(pressed) => [
                styles.option,
                isSelected && styles.selected,
                pressed && styles.pressed,
              ]}
              textStyle={[
                textStyles.body2Sb,
                { color: isSelected ? MirvoColor.White : MirvoColor.Black },
              ]}
            >
              {label}
            </MirvoButton>
          );
        })}
      </ScrollView>
    </Stack.View>
  );
}

const styles = StyleSheet.create({
  spinner: { marginRight: 12 },
  options: { gap: 8, paddingTop: 16, paddingHorizontal: 16 },
  centred: { flexGrow: 1, justifyContent: 'center', paddingBottom: 16 },
  option: { width: '100%', height: 56, borderRadius: 8, backgroundColor: MirvoColor.Gray200 },
  selected: { backgroundColor: MirvoColor.MirvoPurple },
  pressed: { backgroundColor: PRESSED },
});

export const ProfileEditSelectTypeScreen = remountWithProfile(ProfileEditSelectType);
