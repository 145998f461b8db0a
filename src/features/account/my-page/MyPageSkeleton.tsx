import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ProfileAvatar } from '@/ui/components/ProfileAvatar';
import { SkeletonBar } from '@/ui/components/SkeletonBar';
import { Size } from '@/ui/tokens/sizes';

import { PHOTO_SIZE } from './photoSize';

const CARD_SIZE = 144;

/** Holds the places of the page's parts. */
export function MyPageSkeleton() {
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.page, { paddingTop: top + Size.Navigation.HeaderHeight }]}>
      <View style={styles.profile}>
        <ProfileAvatar size={PHOTO_SIZE} />
        <View style={styles.texts}>
          <SkeletonBar width={80} height={20} />
          <SkeletonBar width={120} height={20} />
        </View>
      </View>
      <SkeletonBar width={width - 32} height={36} borderRadius={8} />
      <SkeletonBar width={96} height={20} />
      <SkeletonBar width={96} height={20} />
      <View style={styles.cards}>
        {[0, 1, 2].map((card) => (
          <SkeletonBar key={card} width={CARD_SIZE} height={CARD_SIZE} borderRadius={12} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 20, paddingHorizontal: 16, overflow: 'hidden' },
  profile: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { gap: 8 },
  cards: { flexDirection: 'row', gap: 8 },
});
