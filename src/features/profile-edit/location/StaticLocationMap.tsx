import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import type { GeoPoint } from '@/core/api/records/profile';
import { PlaceMap } from '@/platform/place-map';
import { MirvoColor } from '@/ui/tokens/colors';

const SPAN_DEGREES = 0.02;

const Marker = () => (
  <View style={styles.halo}>
    <View style={styles.dot} />
  </View>
);

/** The place on a map that can't be moved; grey until there is one. */
export const StaticLocationMap = ({ coords, ref }: { coords?: GeoPoint; ref?: Ref<unknown> }) => (
  <View style={styles.ground}>
    {coords && <PlaceMap ref={ref} center={coords} span={SPAN_DEGREES} marker={<Marker />} />}
  </View>
);

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: MirvoColor.Gray200, pointerEvents: 'none' },
  halo: { padding: 14, borderRadius: 24, backgroundColor: MirvoColor.MirvoPurpleOp20 },
  dot: {
    width: 20,
    height: 20,
    borderWidth: 3,
    borderColor: MirvoColor.PureWhite,
    borderRadius: 10,
    backgroundColor: MirvoColor.MirvoPurple,
  },
});
