import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/components/Typography';

type NearbyMapFloatingPlaceLabelProps = { currentNearbyDistrict: string };

/** Where the map is. */
export const NearbyMapFloatingPlaceLabel = ({
  currentNearbyDistrict,
}: NearbyMapFloatingPlaceLabelProps) => (
  <View style={styles.label}>
    <Typography variant="bigBody1B" align="center">
      {currentNearbyDistrict}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    zIndex: 1,
    top: 26,
    alignSelf: 'center',
    pointerEvents: 'none',
  },
});
