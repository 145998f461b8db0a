import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { TouchableOrView, type OptionalPress } from '@/ui/components/TouchableOrView';
import { MirvoColor } from '@/ui/tokens/colors';

import { getImageBox } from './imageBox';

const FADE_MS = 200;

type CommunityImageItemProps = OptionalPress & {
  uri: string;
  width: number;
  height?: number;
  borderRadius?: number;
  /** Height divided by width, as the next one. */
  maxAspectRatio?: number;
  /** Until the picture is there. */
  defaultAspectRatio?: number;
  enableFadeIn?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A picture of a post, as high as it needs to be. */
export function CommunityImageItem({
  uri,
  width,
  height,
  borderRadius,
  maxAspectRatio = 4 / 3,
  defaultAspectRatio = 1,
  enableFadeIn = false,
  containerStyle,
  label = '',
  onPress,
}: CommunityImageItemProps) {
  const [loadedRatio, setLoadedRatio] = useState<number>();
  const opacity = useSharedValue(enableFadeIn ? 0 : 1);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const box = getImageBox({ width, height, loadedRatio, maxAspectRatio, defaultAspectRatio });

  return (
    <TouchableOrView
      label={label}
      onPress={onPress}
      style={[
        styles.box,
        { width, height: box.height, borderRadius },
        box.isLetterboxed && styles.letterboxed,
        containerStyle,
      ]}
    >
      <Animated.View style={[styles.fill, fade]}>
        <Image
          aria-hidden
          source={uri}
          contentFit={box.contentFit}
          style={styles.fill}
          onLoad={({ source }) => {
            if (source.width && source.height) setLoadedRatio(source.height / source.width);
            if (enableFadeIn) opacity.set(withTiming(1, { duration: FADE_MS }));
          }}
        />
      </Animated.View>
    </TouchableOrView>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: MirvoColor.Gray200 },
  letterboxed: { backgroundColor: MirvoColor.PureBlack },
  fill: { flex: 1 },
});
