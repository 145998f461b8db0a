import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Typography } from '@/ui/components/Typography';
import { Illustration } from '@/ui/illustrations';

type IrregularEmptyCardProps = { description: string; containerStyle?: StyleProp<ViewStyle> };

export const IrregularEmptyCard = ({ description, containerStyle }: IrregularEmptyCardProps) => (
  <View style={[styles.box, containerStyle]}>
    <Illustration type="LesserPandaAndHusky" width={220} height={180} />
    <Typography variant="bigBody3M" color="black-op-40" align="center" style={styles.text}>
      {description}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  text: { marginTop: 34 },
});
