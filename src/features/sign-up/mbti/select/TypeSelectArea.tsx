import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { isIconName } from '@/ui/icons/iconTable';
import { MirvoColor } from '@/ui/tokens/colors';

import { isStrongOption } from './mbtiAxes';

const STRONG_SIZE = 58;
const WEAK_SIZE = 40;
const RING = 3;

type OptionProps = {
  option: string;
  label: string;
  isSelected: boolean;
  onPress: () => void;
};

function Option({ option, label, isSelected, onPress }: OptionProps) {
  const isStrong = isStrongOption(option);
  const size = isStrong ? STRONG_SIZE : WEAK_SIZE;
  const icon = `Mbti${option}`;
  return (
    <Touchable
      role="radio"
      label={label}
      aria-checked={isSelected}
      hitSlop={isStrong ? 0 : 8}
      onPress={onPress}
      style={[
        styles.option,
        { width: size, height: size, borderRadius: size / 2 },
        isSelected && styles.selected,
      ]}
    >
      <View
        style={[
          styles.core,
          { borderRadius: size / 2 },
          isSelected && { backgroundColor: MirvoColor.Black },
        ]}
      >
        {isStrong && isIconName(icon) && (
          <Icon name={icon} size={24} color={isSelected ? MirvoColor.White : MirvoColor.Gray400} />
        )}
      </View>
    </Touchable>
  );
}

type TypeSelectAreaProps = {
  /** The axis, by its two letters. */
  name: string;
  options: readonly string[];
  selectedOption?: string;
  leftText: string;
  rightText: string;
  onChange: (option: string) => void;
};

/** Four steps from one letter of an axis to the other. */
export function TypeSelectArea({
  name,
  options,
  selectedOption,
  leftText,
  rightText,
  onChange,
}: TypeSelectAreaProps) {
  const { t } = useTranslation();

  const describe = (option: string, index: number) => {
    const side = (index < options.length / 2 ? leftText : rightText).replace('\n', ' ');
    return isStrongOption(option) ? side : t('약간 {{value}}.t', { value: side });
  };

  return (
    <View style={styles.area}>
      <View role="radiogroup" aria-label={name} style={styles.options}>
        <View style={styles.line} />
        {options.map((option, index) => (
          <Option
            key={option}
            option={option}
            label={describe(option, index)}
            isSelected={option === selectedOption}
            onPress={() => onChange(option)}
          />
        ))}
      </View>
      <View aria-hidden style={styles.texts}>
        <Typography variant="body1B">{leftText}</Typography>
        <Typography variant="body1B" align="right">
          {rightText}
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: 8 },
  options: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  line: {
    position: 'absolute',
    left: STRONG_SIZE / 2,
    right: STRONG_SIZE / 2,
    height: 2,
    backgroundColor: MirvoColor.Gray300,
  },
  option: {
    padding: RING,
    borderWidth: 2,
    borderColor: MirvoColor.Gray300,
    backgroundColor: MirvoColor.White,
  },
  selected: { borderColor: MirvoColor.Black },
  core: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  texts: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
});
