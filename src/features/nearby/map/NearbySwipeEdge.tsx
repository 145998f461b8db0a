import { StyleSheet, View } from 'react-native';

/** Keeps the map from taking the swipes that begin at the sides of the screen. */
export const NearbySwipeEdge = () => (
  <>
    <View style={[styles.edge, styles.left]} />
    <View style={[styles.edge, styles.right]} />
  </>
);

const styles = StyleSheet.create({
  edge: { position: 'absolute', zIndex: 1, top: 8, bottom: 0, width: 16 },
  left: { left: 0 },
  right: { right: 0 },
});
