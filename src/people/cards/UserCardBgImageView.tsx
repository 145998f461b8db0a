import { Image, type ImageContentFit } from 'expo-image';
import type { PropsWithChildren } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Touchable } from '@/ui/components/Touchable';
import { Illustration } from '@/ui/illustrations';
import { MirvoColor } from '@/ui/tokens/colors';

/** The figure without a photo stands lower by this part of the card, clear of the middle. */
const FIGURE_SHIFT = 0.1;

type UserCardBgImageViewProps = PropsWithChildren<{
  /** What a screen reader says of the card: whose it is. */
  label: string;
  uri?: string;
  contentFit?: ImageContentFit;
  width?: DimensionValue;
  height: number;
  borderRadius?: number;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
}>;

/**
 * A person's photo under the texts and buttons of their card. The whole card can be pressed, yet only the
 * photo is a button to screen readers: they don't find buttons that lie inside another one.
 */
export function UserCardBgImageView({
  label,
  uri,
  contentFit = 'cover',
  width = '100%',
  height,
  borderRadius = 0,
  containerStyle,
  onPress,
  children,
}: UserCardBgImageViewProps) {
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={onPress}
      style={[styles.card, { width, height, borderRadius }, containerStyle]}
    >
      <View style={[StyleSheet.absoluteFill, { bottom: -2 * FIGURE_SHIFT * height }]}>
        <Illustration type="ProfileRectangleDefault" style={styles.picture} />
      </View>
      {uri ? (
        <Image
          aria-hidden
          source={uri}
          recyclingKey={uri}
          contentFit={contentFit}
          style={[StyleSheet.absoluteFill, { borderRadius }]}
        />
      ) : null}
      <Touchable label={label} onPress={onPress} style={[styles.photoButton, { borderRadius }]} />
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', backgroundColor: MirvoColor.Gray200 },
  photoButton: { ...StyleSheet.absoluteFill, outlineOffset: -2 },
  picture: { width: '100%', height: '100%' },
});
