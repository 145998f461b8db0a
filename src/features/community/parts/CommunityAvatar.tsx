import { Image, type ImageSource } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { Gender } from '@/core/api/records/common';
import { useCountry } from '@/core/market';
import { TouchableOrView, type OptionalPress } from '@/ui/components/TouchableOrView';
import { AnonymousProfileFIcon, AnonymousProfileMIcon, MeJpIcon, MeKrIcon } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';

const ME_BADGE_SHARE = 0.48;

/** Marks the user's own picture; `size` is the avatar's. */
function MeBadge({ size }: { size: number }) {
  const { selectByCountry } = useCountry();
  const side = size * ME_BADGE_SHARE;
  return selectByCountry({
    KR: <MeKrIcon width={side} height={side} />,
    JP: <MeJpIcon width={side} height={side} />,
  });
}

export type CommunityAvatarProps = OptionalPress & {
  gender: Gender;
  size: number;
  isMine?: boolean;
  /** Shown where the user's own badge would be. */
  customBadge?: ReactNode;
  /** An address or a picture that belongs to the app; without it the person stays anonymous. */
  uri?: string | ImageSource | number | null;
  containerStyle?: StyleProp<ViewStyle>;
  onLoadEnd?: () => void;
};

export function CommunityAvatar({
  gender,
  size,
  isMine = false,
  customBadge,
  uri,
  containerStyle,
  label = '',
  onPress,
  onLoadEnd,
}: CommunityAvatarProps) {
  const AnonymousPerson = gender === 'M' ? AnonymousProfileMIcon : AnonymousProfileFIcon;
  const circle = { width: size, height: size, borderRadius: size / 2 };
  return (
    <TouchableOrView
      label={label}
      onPress={onPress}
      style={[styles.ground, circle, containerStyle]}
    >
      {uri ? (
        <Image aria-hidden source={uri} contentFit="cover" style={circle} onLoadEnd={onLoadEnd} />
      ) : (
        <AnonymousPerson width={size} height={size} />
      )}
      <View style={styles.badge}>{isMine ? <MeBadge size={size} /> : customBadge}</View>
    </TouchableOrView>
  );
}

const styles = StyleSheet.create({
  ground: { flexShrink: 0, backgroundColor: MirvoColor.Gray200 },
  badge: { position: 'absolute', right: -2, bottom: 0 },
});
