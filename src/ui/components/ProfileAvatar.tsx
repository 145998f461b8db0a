import { Image, type ImageSource } from 'expo-image';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Illustration } from '@/ui/illustrations';
import { MirvoColor } from '@/ui/tokens/colors';

import { TouchableOrView, type OptionalPress } from './TouchableOrView';

type ProfileAvatarProps = OptionalPress & {
  /** An address, or a picture that belongs to the app. */
  uri?: string | ImageSource | number | null;
  size: number;
  borderWidth?: number;
  borderColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Called when there is nothing left to wait for, whether or not the picture came. */
  onLoadEnd?: () => void;
};

/** A person's round picture, or a figure while there is none. */
export const ProfileAvatar = ({
  uri,
  size,
  borderWidth = 0,
  borderColor = MirvoColor.White,
  containerStyle,
  label = '',
  onPress,
  onLoadEnd,
}: ProfileAvatarProps) => (
  <TouchableOrView
    label={label}
    onPress={onPress}
    style={[
      styles.circle,
      { width: size, height: size, borderRadius: size / 2, borderWidth, borderColor },
      containerStyle,
    ]}
  >
    <View onLayout={uri ? undefined : () => onLoadEnd?.()} style={StyleSheet.absoluteFill}>
      <Illustration type="DefaultSingleProfile" style={styles.picture} />
    </View>
    {uri ? (
      <Image
        aria-hidden
        source={uri}
        contentFit="cover"
        style={styles.picture}
        onLoadEnd={onLoadEnd}
      />
    ) : null}
  </TouchableOrView>
);

const styles = StyleSheet.create({
  circle: { overflow: 'hidden', backgroundColor: MirvoColor.Gray200 },
  picture: { width: '100%', height: '100%' },
});
