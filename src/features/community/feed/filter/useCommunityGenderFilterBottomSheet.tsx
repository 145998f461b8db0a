import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import type { Gender } from '@/core/api/records/common';
import { useCountry } from '@/core/market';
import { Radio } from '@/ui/components/Radio';
import { Text } from '@/ui/components/Text';
import { Touchable } from '@/ui/components/Touchable';
import { useBottomSheet } from '@/ui/sheets';
import { MirvoColor } from '@/ui/tokens/colors';

import { anyGenderLabels } from './genderLabels';

type GenderChoice = {
  selected: Gender | null;
  onSelect: (gender: Gender | null) => void;
};

export function useCommunityGenderFilterBottomSheet() {
  const { t } = useTranslation();
  const { selectByCountry } = useCountry();
  const { open, close } = useBottomSheet();

  const choices: { value: Gender | null; label: string }[] = [
    { value: null, label: t(selectByCountry(anyGenderLabels)) },
    { value: 'M', label: t('남성.t') },
    { value: 'F', label: t('여성.t') },
  ];

  const openGenderFilter = ({ selected, onSelect }: GenderChoice) =>
    open({
      title: t('상대 성별.t'),
      Body2Component: (
        <View role="radiogroup" style={styles.list}>
          {choices.map(({ value, label }) => (
            <Touchable
              key={label}
              role="radio"
              aria-checked={value === selected}
              label={label}
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
              onPress={() => {
                onSelect(value);
                close();
              }}
            >
              <Text size={18} lineHeight={24}>
                {label}
              </Text>
              <Radio checked={value === selected} />
            </Touchable>
          ))}
        </View>
      ),
    });

  return { openGenderFilter };
}

const styles = StyleSheet.create({
  list: { paddingTop: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 52,
    paddingHorizontal: 16,
  },
  pressed: { backgroundColor: MirvoColor.BlueGray },
});
