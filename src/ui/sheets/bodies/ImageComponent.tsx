import { Image, type ImageProps } from 'expo-image';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

type ImageComponentProps = Pick<ImageProps, 'source' | 'contentFit'> & {
  /** Of the box around the picture. */
  style?: StyleProp<ViewStyle>;
  imageStyle?: ImageProps['style'];
};

export const ImageComponent = ({ source, contentFit, style, imageStyle }: ImageComponentProps) => (
  <View style={[styles.box, style]}>
    <Image aria-hidden source={source} contentFit={contentFit} style={imageStyle} />
  </View>
);

const styles = StyleSheet.create({ box: { alignItems: 'center' } });
