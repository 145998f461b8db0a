import { StyleSheet, View } from 'react-native';

import { ProfileAvatar } from '@/ui/components/ProfileAvatar';
import { SkeletonBar } from '@/ui/components/SkeletonBar';

/** Holds the place of a chat that is still loading. */
export const ChatRoomSkeleton = () => (
  <View style={styles.room}>
    <View style={styles.incoming}>
      <ProfileAvatar size={40} />
      <SkeletonBar
        width={160}
        height={40}
        borderRadius={16}
        containerStyle={{ borderBottomLeftRadius: 8 }}
      />
    </View>
    <SkeletonBar
      width={200}
      height={40}
      borderRadius={16}
      containerStyle={[styles.outgoing, { borderBottomRightRadius: 8 }]}
    />
  </View>
);

const styles = StyleSheet.create({
  room: { flex: 1, padding: 16, gap: 20 },
  incoming: { flexDirection: 'row', gap: 8 },
  outgoing: { alignSelf: 'flex-end' },
});
