import { StyleSheet } from 'react-native';

import { Touchable } from '@/ui/components/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { FLOATING_BUTTON_SIZE } from './floatingButtonSize';

type NearbyMapGoToMyLocationBtnProps = { disabled: boolean; handlePress: () => void };

export const NearbyMapGoToMyLocationBtn = ({
  disabled,
  handlePress,
}: NearbyMapGoToMyLocationBtnProps) => (
  <Touchable
    label="내 위치로 돌아가기"
    disabled={disabled}
    onPress={handlePress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Icon
      name={disabled ? 'MapCurrentLocationGpsInactive' : 'MapCurrentLocationGpsActive'}
      size={20}
    />
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: FLOATING_BUTTON_SIZE,
    height: FLOATING_BUTTON_SIZE,
    borderRadius: FLOATING_BUTTON_SIZE / 2,
    backgroundColor: MirvoColor.White,
    boxShadow: `0px 2px 8px ${MirvoColor.BlackOp10}`,
  },
  pressed: { backgroundColor: MirvoColor.Gray200 },
});
