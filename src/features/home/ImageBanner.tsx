import { Image, type ImageProps } from 'expo-image';
import { useEffect, useRef } from 'react';
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Touchable } from '@/ui/components/Touchable';
import { MirvoColor } from '@/ui/tokens/colors';

const AUTOPLAY_MS = 3000;

type ImageBannerProps = {
  /** `label` says what the picture does. */
  items: readonly { image: ImageProps['source']; label: string; onPress?: () => void }[];
  height?: number;
  paddingHorizontal?: number;
  autoplay?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Pictures side by side, one at a time over the whole width. */
export function ImageBanner({
  items,
  height = 110,
  paddingHorizontal = 0,
  autoplay = false,
  containerStyle,
}: ImageBannerProps) {
  const { width } = useWindowDimensions();
  const pages = useRef<ScrollView>(null);
  const offset = useRef(0);
  const count = items.length;

  useEffect(() => {
    if (!autoplay || count < 2) return undefined;
    const timer = setInterval(() => {
      const next = (Math.round(offset.current / width) + 1) % count;
      pages.current?.scrollTo({ x: next * width, animated: true });
    }, AUTOPLAY_MS);
    return () => clearInterval(timer);
  }, [autoplay, count, width]);

  if (count === 0) return null;
  return (
    <ScrollView
      ref={pages}
      horizontal
      pagingEnabled
      bounces={false}
      overScrollMode="never"
      scrollEnabled={count > 1}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.x;
      }}
      style={[styles.banner, containerStyle]}
    >
      {items.map(({ image, label, onPress }, index) => (
        <Touchable
          key={`item-${index}`}
          label={label}
          onPress={onPress}
          style={{ width, paddingHorizontal }}
        >
          <Image
            aria-hidden
            source={image}
            contentFit="cover"
            style={[styles.picture, { height }]}
          />
        </Touchable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  banner: { flexGrow: 0 },
  picture: { borderRadius: 12, backgroundColor: MirvoColor.Gray200 },
});
