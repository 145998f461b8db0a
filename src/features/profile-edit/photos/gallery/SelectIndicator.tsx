import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

/** The photo's place in the selection, counted from 0; −1 while it is not chosen. */
export const SelectIndicator = ({ value }: { value: number }) => (
  <View style={[styles.circle, value >= 0 && styles.selected]}>
    {value >= 0 && (
      <Typography
        variant="subButtonSb"
        color="white"
        align="center"
        allowFontScaling={false}
        style={styles.number}
      >
        {value + 1}
      </Typography>
    )}
  </View>
);

const styles = StyleSheet.create({
  circle: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: MirvoColor.PureWhite,
    borderRadius: 10,
    backgroundColor: MirvoColor.WhiteOp60,
  },
  selected: { borderWidth: 0, backgroundColor: MirvoColor.MirvoPurple },
  number: { lineHeight: 18 },
});
