import { StyleSheet, View } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { Typography } from './Typography';

/** What a press costs, in biscuits, as large as the button's own words. */
export const ButtonPrice = ({ point }: { point: number }) => (
  <View style={styles.price}>
    <Icon name="BiscuitEnabledFilled" size={18} color={MirvoColor.White} />
    <Typography variant="buttonSb" color="white">
      {point}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  price: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 8 },
});
