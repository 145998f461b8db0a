import { Image } from 'expo-image';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import waveLoading from '@/assets/animations/wave-loading.json';
import { Animation } from '@/platform/animation';
import { MirvoColor } from '@/ui/tokens/colors';

import { DeckMessage } from './DeckMessage';

/** The user's own photo in the middle of waves, while new people are looked for. */
export function RatingLoadingView({ profileImageUrl }: { profileImageUrl?: string }) {
  const { width, height } = useWindowDimensions();
  const size = Math.min(width, height / 2);
  return (
    <DeckMessage backgroundColor="#f2f2f2">
      <View style={styles.stage}>
        <Animation source={waveLoading} style={{ width: size, height: size }} />
        {profileImageUrl ? (
          <Image aria-hidden source={profileImageUrl} style={styles.photo} />
        ) : null}
      </View>
    </DeckMessage>
  );
}

const PHOTO = 64;

const styles = StyleSheet.create({
  stage: { alignItems: 'center', justifyContent: 'center' },
  photo: {
    position: 'absolute',
    width: PHOTO,
    height: PHOTO,
    borderWidth: 2,
    borderRadius: PHOTO / 2,
    borderColor: MirvoColor.White,
  },
});
