import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { createQueryKey, useDataSource } from '@/core/api';
import { useCountry } from '@/core/market';
import type { RouteParams } from '@/core/navigation/routeParams';
import { useMyProfile } from '@/core/session';
import { ActivitySpinner } from '@/ui/components/ActivitySpinner';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { rowsAtHand, type DataQuery } from '@/ui/components/queryState';
import { QueryView } from '@/ui/components/QueryView';
import { Stack } from '@/ui/components/Stack';
import { withRouteParams } from '@/ui/navigation/withRouteParams';
import { MirvoColor } from '@/ui/tokens/colors';
import { textStyles } from '@/ui/tokens/textStyles';

import { ProfileEditScreenTitle } from '../ProfileEditScreenTitle';
import { remountWithProfile } from '../remountWithProfile';
import { useFieldSaving } from '../useFieldSaving';
import { useSpacedName } from '../useSpacedName';
import { choiceFields, isChoiceField, type ChoiceFieldKey } from './choiceFields';

const PRESSED = '#D6D6D6';

type Option = [key: string, label: string];

/** The server knows the religions, the app the rest. */
function useOptions(selectType: ChoiceFieldKey): DataQuery<Option[]> {
  const { t } = useTranslation();
  const { lang } = useCountry();
  const { apiClient } = useDataSource();
  const { options } = choiceFields[selectType];
  const religions = useQuery({
    queryKey: createQueryKey('Religion', lang),
    queryFn: () => apiClient.profile.getReligion(lang),
    select: ({ data }) => Object.entries(data.resource),
    enabled: !options,
  });
  return options
    ? { ...rowsAtHand, data: options.map(({ key, label }) => [key, t(label)]) }
    : religions;
}

/** One tap answers and saves. */
function ChoiceEditor({ selectType }: { selectType: ChoiceFieldKey }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { title, name } = choiceFields[selectType];
  const { data: myProfile } = useMyProfile();
  const [selected, setSelected] = useState(myProfile?.data.profile.property[selectType]);
  const spaced = useSpacedName();
  const { save, isSaving } = useFieldSaving(spaced(t(name)));
  const choices = useOptions(selectType);
  const isReligion = selectType === 'religion';

  const handleSelect = async (key: string) => {
    if (isSaving) return;
    setSelected(key);
    await save({ [selectType]: key });
  };

  return (
    <Stack.View HeaderRightComponent={isSaving && <ActivitySpinner style={styles.spinner} />}>
      <ProfileEditScreenTitle title={t(title)} />
      <QueryView query={choices} empty={null}>
        {(options) => (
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
        )}
      </QueryView>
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

const readSelectType = ({ selectType }: RouteParams) =>
  isChoiceField(selectType) ? { selectType } : undefined;

export const ProfileEditSelectTypeScreen = withRouteParams(
  readSelectType,
  remountWithProfile(ChoiceEditor),
);
