import { View, type StyleProp, type ViewStyle } from 'react-native';

import { optionListStyle, type ProfileStepOption } from './profileStepOption';
import { ProfileStepOptionButton } from './ProfileStepOptionButton';

type SelectListProps<Key extends string> = {
  options: readonly ProfileStepOption<Key>[];
  selectedKey?: Key | null;
  onSelect: (key: Key) => void;
  style?: StyleProp<ViewStyle>;
};

export const ProfileStepSelectList = <Key extends string>({
  options,
  selectedKey,
  onSelect,
  style,
}: SelectListProps<Key>) => (
  <View role="radiogroup" style={[optionListStyle, style]}>
    {options.map(({ key, label }) => (
      <ProfileStepOptionButton
        key={key}
        selected={key === selectedKey}
        onPress={() => onSelect(key)}
      >
        {label}
      </ProfileStepOptionButton>
    ))}
  </View>
);
