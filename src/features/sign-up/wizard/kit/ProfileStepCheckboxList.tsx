import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { MirvoButton } from '@/ui/components/MirvoButton';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { AgreementTick } from './AgreementTick';
import { optionListStyle, type ProfileStepOption } from './profileStepOption';

type CheckboxListProps<Key extends string> = {
  options: readonly ProfileStepOption<Key>[];
  selectedKeys: ReadonlySet<Key>;
  onToggle: (key: Key) => void;
  style?: StyleProp<ViewStyle>;
};

export const ProfileStepCheckboxList = <Key extends string>({
  options,
  selectedKeys,
  onToggle,
  style,
}: CheckboxListProps<Key>) => (
  <View style={[optionListStyle, style]}>
    {options.map(({ key, label }) => (
      <MirvoButton
        key={key}
        type="custom"
        size="large"
        role="checkbox"
        aria-checked={selectedKeys.has(key)}
        label={label}
        onPress={() => onToggle(key)}
        style={styles.row}
      >
        <Typography variant="buttonSb" style={styles.label}>
          {label}
        </Typography>
        <AgreementTick checked={selectedKeys.has(key)} />
      </MirvoButton>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    width: '100%',
    height: 52,
    gap: 8,
    paddingHorizontal: 16,
    backgroundColor: MirvoColor.Gray200,
  },
  label: { flex: 1 },
});
