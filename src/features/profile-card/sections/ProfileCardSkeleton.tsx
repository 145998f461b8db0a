import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { USER_PROFILE_IMAGE_ASPECT_RATIO } from '@/people/cards/personCardSizes';
import { MirvoColor } from '@/ui/tokens/colors';

import { ProfileCardSkeletonBar } from './ProfileCardSkeletonBar';

const INSET = 16;
const PILL_GAP = 8;

/** Holds the place of a card while it loads. */
export function ProfileCardSkeleton() {
  const { width } = useWindowDimensions();
  const bodyWidth = width - 2 * INSET;
  const pillWidth = (bodyWidth - 2 * PILL_GAP) / 3;
  return (
    <View aria-hidden style={styles.ground}>
      <ProfileCardSkeletonBar
        width={width}
        height={width / USER_PROFILE_IMAGE_ASPECT_RATIO}
        borderRadius={0}
      />
      <View style={styles.body}>
        <ProfileCardSkeletonBar width={bodyWidth} height={112} borderRadius={20} />
        <View style={styles.lines}>
          <ProfileCardSkeletonBar width={129} height={20} />
          <ProfileCardSkeletonBar width={bodyWidth} height={20} />
        </View>
        <View style={styles.pills}>
          {[0, 1, 2].map((pill) => (
            <ProfileCardSkeletonBar key={pill} width={pillWidth} height={56} borderRadius={100} />
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, overflow: 'hidden', backgroundColor: MirvoColor.PureWhite },
  body: { gap: 20, padding: INSET },
  lines: { gap: 16 },
  pills: { flexDirection: 'row', gap: PILL_GAP },
});
