import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

type ProfilePromptAddButtonProps = {
  label: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
};

/** Stands where the next answer will be. */
export const ProfilePromptAddButton = ({ label, style, onPress }: ProfilePromptAddButtonProps) => (
  <Touchable
    label={label}
    onPress={onPress}
    style={({ pressed }) => [styles.box, pressed && styles.pressed, style]}
  >
    <Icon name="PlusFilled" color={MirvoColor.BlackOp20} />
    <Typography variant="body1B" color="black-op-20" align="center">
      {label}
    </Typography>
  </Touchable>
);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: 4,
    padding: 16,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: MirvoColor.BlackOp20,
    borderRadius: 16,
    backgroundColor: MirvoColor.Gray200,
  },
  pressed: { opacity: 0.6 },
});
