import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

type SelectBoxProps = {
  label: string;
  value?: string;
  options: readonly string[];
  isOpen: boolean;
  isDisabled?: boolean;
  onToggle: () => void;
  onSelect: (option: string) => void;
};

/** A choice whose options unfold below it. */
export function SelectBox({
  label,
  value,
  options,
  isOpen,
  isDisabled = false,
  onToggle,
  onSelect,
}: SelectBoxProps) {
  const { t } = useTranslation();
  const shown = value ?? t('선택.t');
  return (
    <View style={styles.box}>
      <Touchable
        label={`${label}, ${shown}`}
        aria-expanded={isOpen}
        disabled={isDisabled}
        style={[styles.head, isDisabled && styles.disabled]}
        onPress={onToggle}
      >
        <View style={styles.texts}>
          <Typography variant="caption2R" color="gray-500">
            {label}
          </Typography>
          <Typography color={value === undefined ? 'black-op-40' : 'black'}>{shown}</Typography>
        </View>
        <Icon
          name="IcAngleRegularDown16"
          size={16}
          color={MirvoColor.Gray600}
          style={isOpen && styles.turned}
        />
      </Touchable>
      {isOpen &&
        options.map((option) => {
          const isSelected = option === value;
          return (
            <Touchable
              key={option}
              role="radio"
              label={option}
              aria-checked={isSelected}
              style={({ pressed }) => [styles.option, pressed && styles.pressed]}
              onPress={() => onSelect(option)}
            >
              <Typography
                variant={isSelected ? 'body2Sb' : 'body3M'}
                color={isSelected ? 'mirvo-purple' : 'black-op-60'}
              >
                {option}
              </Typography>
            </Touchable>
          );
        })}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    borderWidth: 1,
    borderColor: MirvoColor.Gray300,
    borderRadius: 12,
    backgroundColor: MirvoColor.PureWhite,
    overflow: 'hidden',
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 16,
  },
  disabled: { opacity: 0.5 },
  texts: { flex: 1, gap: 2 },
  turned: { transform: [{ rotate: '180deg' }] },
  option: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  pressed: { backgroundColor: MirvoColor.Gray200 },
});
