import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '@/ui/components/Text';
import { MeetIcon } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';
import type { FontWeightName } from '@/ui/tokens/fonts';

type CommunityRegionRowProps = {
  regionName?: string;
  size?: number;
  weight?: FontWeightName;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Where the people of a post want to meet. */
export function CommunityRegionRow({
  regionName,
  size = 13,
  weight = 'medium',
  containerStyle,
}: CommunityRegionRowProps) {
  if (!regionName) return null;
  return (
    <View style={[styles.row, containerStyle]}>
      <MeetIcon width={16} height={16} color={MirvoColor.BlackOp60} />
      <Text
        size={size}
        lineHeight={18}
        weight={weight}
        color="black-op-60"
        numberOfLines={1}
        style={styles.name}
      >
        {regionName}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1 },
});
