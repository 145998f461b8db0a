import { StyleSheet, View } from 'react-native';

import { MirvoButton } from '@/ui/components/MirvoButton';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { FLOATING_BUTTON_SIZE } from './floatingButtonSize';

const LABEL = '인기 동네 가기';

type NearbyHotSpotBtnProps = {
  onPress?: () => void;
  /** Only a picture of the button. */
  isOnboarding?: boolean;
};

/** Leads to where most people are. */
export const NearbyHotSpotBtn = ({ onPress, isOnboarding = false }: NearbyHotSpotBtnProps) => (
  <View aria-hidden={isOnboarding} style={isOnboarding && styles.picture}>
    <MirvoButton size="large" label={LABEL} onPress={onPress} style={styles.button}>
      {[<Icon key="icon" name="HotSpotFootwear" size={20} color={MirvoColor.White} />, LABEL]}
    </MirvoButton>
  </View>
);

const styles = StyleSheet.create({
  picture: { pointerEvents: 'none' },
  button: {
    gap: 4,
    paddingHorizontal: 16,
    borderRadius: FLOATING_BUTTON_SIZE / 2,
    boxShadow: `0px 4px 12px ${MirvoColor.MirvoPurpleOp40}`,
  },
});
