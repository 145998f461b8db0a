import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Illustration } from '@/ui/illustrations';
import { MirvoColor } from '@/ui/tokens/colors';

type RatingCardPhotoProps = {
  imageUri?: string;
  /** Opacity of the photo over the black card. */
  dimmed?: number;
};

/** A page's photo, or a figure while there is none. */
export const RatingCardPhoto = ({ imageUri, dimmed = 1 }: RatingCardPhotoProps) =>
  imageUri ? (
    <Image
      aria-hidden
      source={imageUri}
      contentFit="cover"
      style={[StyleSheet.absoluteFill, { opacity: dimmed }]}
    />
  ) : (
    <View style={[StyleSheet.absoluteFill, styles.ground]}>
      <Illustration type="ProfileRectangleDefault" style={styles.figure} />
      <View style={styles.foot} />
    </View>
  );

const styles = StyleSheet.create({
  ground: { overflow: 'hidden', backgroundColor: MirvoColor.Gray200, pointerEvents: 'none' },
  figure: { width: '100%', height: '100%', transform: [{ scale: 1.2 }] },
  foot: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: '20%',
    backgroundColor: MirvoColor.White,
  },
});
