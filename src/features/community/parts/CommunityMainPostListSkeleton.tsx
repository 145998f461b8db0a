import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { SkeletonBar } from '@/ui/components/SkeletonBar';

const POSTS = [1, 2, 3, 4, 5];

export function CommunityMainPostListSkeleton() {
  const { width } = useWindowDimensions();
  return (
    <View>
      {POSTS.map((post) => (
        <View key={post} style={styles.post}>
          <SkeletonBar width={width * 0.3} height={16} />
          <SkeletonBar width={width * 0.8} height={20} />
          <SkeletonBar width={width * 0.4} height={16} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ post: { gap: 8, paddingHorizontal: 16, paddingVertical: 16 } });
