/*
 * Opens a full-screen gallery of three mascots on a black ground.
 */
import { StyleSheet, View } from 'react-native';

import { ZoomGallery } from '@/ui/components/ZoomGallery';
import { Mascot, type MascotMood } from '@/ui/illustrations';
import { MirvoColor } from '@/ui/tokens/colors';

/**
 * The moods serve as data and as keys, so each may appear once. The gallery starts at index 1,
 * "love", with a neighbour on either side.
 */
const moods: MascotMood[] = ['happy', 'love', 'sleepy'];

export default function ZoomPage() {
  return (
    <View style={styles.ground}>
      <ZoomGallery
        data={moods}
        keyExtractor={(mood) => mood}
        initialIndex={1}
        renderItem={({ item }) => <Mascot mood={item} size={300} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: MirvoColor.PureBlack } });
