import { Image } from 'expo-image';
import { StyleSheet, type ImageStyle, type StyleProp } from 'react-native';

import { USER_PROFILE_IMAGE_ASPECT_RATIO } from '@/people/cards/personCardSizes';
import { MirvoColor } from '@/ui/tokens/colors';

type ProfileCardImageViewProps = { path: string; containerStyle?: StyleProp<ImageStyle> };

/** A photo over the card's whole width; its place is kept while it loads. */
export const ProfileCardImageView = ({ path, containerStyle }: ProfileCardImageViewProps) =>
  path ? (
    <Image aria-hidden source={path} contentFit="contain" style={[styles.photo, containerStyle]} />
  ) : null;

const styles = StyleSheet.create({
  photo: {
    width: '100%',
    aspectRatio: USER_PROFILE_IMAGE_ASPECT_RATIO,
    backgroundColor: MirvoColor.Gray200,
  },
});
