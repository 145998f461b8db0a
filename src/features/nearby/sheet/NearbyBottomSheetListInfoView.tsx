import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/components/Typography';
import { Illustration } from '@/ui/illustrations';

type NearbyBottomSheetListInfoViewProps = { title: string; description: string };

/** Stands in for the people of a cell that has none. */
export const NearbyBottomSheetListInfoView = ({
  title,
  description,
}: NearbyBottomSheetListInfoViewProps) => (
  <View style={styles.view}>
    <View style={styles.texts}>
      <Typography variant="subtitleSb">{title}</Typography>
      <Typography variant="body3M" color="black-op-40">
        {description}
      </Typography>
    </View>
    <Illustration type="GraySurprisedFaceLesserPanda" width={100} height={100} />
  </View>
);

const styles = StyleSheet.create({
  view: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingBottom: 16,
  },
  texts: { alignSelf: 'stretch', gap: 4, paddingTop: 4 },
});
