import { Dimensions, StyleSheet, View } from 'react-native';

import { SkeletonBar } from '@/ui/components/SkeletonBar';

const { width } = Dimensions.get('window');

export const CommunityDetailSkeleton = () => (
  <View style={styles.post}>
    <SkeletonBar width={0.2 * width} height={20} containerStyle={{ marginBottom: 20 }} />
    <SkeletonBar
      width={0.5 * width}
      height={30}
      borderRadius={6}
      containerStyle={{ marginBottom: 32 }}
    />
    <SkeletonBar
      width={0.4 * width}
      height={30}
      borderRadius={6}
      containerStyle={{ marginBottom: 18 }}
    />
    <SkeletonBar width={0.88 * width} height={44} borderRadius={6} />
  </View>
);

const rows = ['comment', 'reply', 'reply', 'comment'];

export const CommunityDetailCommentSkeleton = () => (
  <View style={styles.comments}>
    {rows.map((kind, index) => (
      <View key={index} style={[styles.comment, kind === 'reply' && styles.reply]}>
        <SkeletonBar width={20} height={20} borderRadius={10} />
        <View style={styles.texts}>
          <SkeletonBar width={0.32 * width} height={14} borderRadius={6} />
          <SkeletonBar width={0.68 * width} height={18} borderRadius={6} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  post: { flex: 1, paddingHorizontal: 16, paddingTop: 14 },
  comments: { gap: 16, paddingHorizontal: 16, paddingTop: 10, overflow: 'hidden' },
  comment: { flexDirection: 'row', gap: 8 },
  reply: { marginLeft: 40 },
  texts: { gap: 8 },
});
