import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ProfileAvatar } from '@/ui/components/ProfileAvatar';
import { SkeletonBar } from '@/ui/components/SkeletonBar';

import { USER_LIST_ITEM } from './personCardSizes';

type UserListItemSkeletonProps = {
  length?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Holds the place of people in a list while they load. */
export const UserListItemSkeleton = ({ length = 2, containerStyle }: UserListItemSkeletonProps) => (
  <View style={containerStyle}>
    {Array.from({ length }, (_, row) => (
      <View key={row} style={styles.row}>
        <ProfileAvatar size={USER_LIST_ITEM.PROFILE_IMAGE_SIZE} />
        <View style={styles.bars}>
          <SkeletonBar width={104} height={20} />
          <SkeletonBar width={200} height={20} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, height: USER_LIST_ITEM.HEIGHT },
  bars: { gap: 8 },
});
