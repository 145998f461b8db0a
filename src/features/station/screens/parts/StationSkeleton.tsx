import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { getSideSpace } from '@/people/cards/getSideSpace';
import { ProfileAvatar } from '@/ui/components/ProfileAvatar';
import { SkeletonBar } from '@/ui/components/SkeletonBar';

import { STATION_ROW } from '../rows/stationRow';

type StationSkeletonProps = { hasSectionTitle?: boolean; hasProfileCard?: boolean };

/** Holds the place of a station list while it loads. */
export function StationSkeleton({
  hasSectionTitle = false,
  hasProfileCard = false,
}: StationSkeletonProps) {
  const { width } = useWindowDimensions();
  const side = getSideSpace(12);
  return (
    <View>
      {hasSectionTitle && <SkeletonBar width={97} height={20} containerStyle={styles.title} />}
      {hasProfileCard && (
        <SkeletonBar
          width={width - 2 * side}
          height={420}
          borderRadius={20}
          containerStyle={{ marginHorizontal: side }}
        />
      )}
      {[0, 1].map((row) => (
        <View key={row} style={styles.row}>
          <ProfileAvatar size={STATION_ROW.PHOTO_SIZE} />
          <View style={styles.bars}>
            <SkeletonBar width={80} height={20} />
            <SkeletonBar width={120} height={20} />
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginVertical: 12, marginHorizontal: 16 },
  row: { flexDirection: 'row', gap: STATION_ROW.INSET, padding: STATION_ROW.INSET },
  bars: { gap: 6, marginTop: 3 },
});
