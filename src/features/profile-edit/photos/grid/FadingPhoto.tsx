import { Image, type ImageProps } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Illustration } from '@/ui/illustrations';
import { MirvoColor } from '@/ui/tokens/colors';

type FadingPhotoProps = Omit<ImageProps, 'placeholder' | 'style'> & {
  width?: ViewStyle['width'];
  height?: ViewStyle['height'];
  aspectRatio?: number;
  /** Shows until the picture is there. */
  placeholder?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A photo on grey ground that fades in over its placeholder. */
export const FadingPhoto = ({
  width,
  height,
  aspectRatio,
  source,
  placeholder = <Illustration type="ImagePlaceholder" />,
  contentFit = 'cover',
  transition = 300,
  style,
  ...imageProps
}: FadingPhotoProps) => (
  <View style={[styles.ground, { width, height, aspectRatio }, style]}>
    {placeholder}
    {source ? (
      <Image
        {...imageProps}
        source={source}
        contentFit={contentFit}
        transition={transition}
        style={StyleSheet.absoluteFill}
      />
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  ground: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: MirvoColor.Gray200,
  },
});
