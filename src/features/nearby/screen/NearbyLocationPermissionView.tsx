import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { MirvoButton } from '@/ui/components/MirvoButton';
import { Typography } from '@/ui/components/Typography';
import { useLocationPermissionGuide } from '@/ui/hooks/useLocationPermissionGuide';
import { Illustration } from '@/ui/illustrations';

/** What the tab shows to who doesn't let the app know where they are. */
export function NearbyLocationPermissionView() {
  const { width } = useWindowDimensions();
  const openGuide = useLocationPermissionGuide();
  return (
    <View style={styles.view}>
      <Illustration type="NearbyLocationPermission" width={width} height={230} />
      <Typography variant="subtitleSb" align="center" style={styles.text}>
        {'내 주변에 있는\n동네 친구를 만나보세요'}
      </Typography>
      <MirvoButton style={styles.button} onPress={openGuide}>
        만나러 가기
      </MirvoButton>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  text: { marginTop: 8 },
  button: { width: 120, marginTop: 20 },
});
