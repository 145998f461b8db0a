import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import type { Gender } from '@/core/api/records/common';
import { MirvoCell } from '@/ui/components/MirvoCell';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { useBottomSheet } from '@/ui/sheets/useBottomSheet';

export type GenderChoice = 'ALL' | Gender;
type GenderOption = { value: GenderChoice; text: string };

type GenderSelectSectionProps = {
  defaultValue?: GenderChoice;
  onChange: (option: GenderOption) => void;
};

/** Neither gender is always the first one. */
const drawOrder = (): Gender[] => (Math.random() < 0.5 ? ['M', 'F'] : ['F', 'M']);

export function GenderSelectSection({ defaultValue, onChange }: GenderSelectSectionProps) {
  const { t } = useTranslation();
  const { open, close } = useBottomSheet();
  const [order] = useState(drawOrder);
  const [selected, setSelected] = useState(defaultValue);

  const texts: Record<GenderChoice, string> = {
    ALL: t('모두.t'),
    M: t('남성.t'),
    F: t('여성.t'),
  };
  const shown =
    selected === 'ALL'
      ? order.map((gender) => texts[gender]).join(', ')
      : selected && texts[selected];

  const choose = (value: GenderChoice) => {
    setSelected(value);
    close();
    onChange({ value, text: texts[value] });
  };

  const openOptions = () =>
    open({
      title: t('상대 성별.t'),
      Body1Component: (
        <View role="radiogroup" style={styles.options}>
          {(['ALL', ...order] as const).map((value) => (
            <Touchable
              key={value}
              role="radio"
              aria-checked={value === selected}
              label={texts[value]}
              onPress={() => choose(value)}
              style={({ pressed }) => [styles.option, pressed && styles.pressed]}
            >
              <Typography
                variant="bigBody2Sb"
                color={value === selected ? 'mirvo-purple' : 'black'}
              >
                {texts[value]}
              </Typography>
            </Touchable>
          ))}
        </View>
      ),
    });

  return (
    <MirvoCell
      title={t('상대 성별.t')}
      value={shown ?? t('선택 안 함.t')}
      RightComponet={
        <Typography variant="bigBody2Sb" color={shown ? 'mirvo-purple' : 'black-op-20'}>
          {shown ?? t('선택 안 함.t')}
        </Typography>
      }
      onPress={openOptions}
    />
  );
}

const styles = StyleSheet.create({
  options: { width: '100%' },
  option: { alignItems: 'center', justifyContent: 'center', height: 52 },
  pressed: { opacity: 0.6 },
});
