import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { CommunityPostSummary } from '@/core/api/records/community';
import { ImagePlaceholderIcon } from '@/ui/icons';

import { CommunityMainItemTitle } from './CommunityMainItemTitle';

type PostTitleRowProps = { post: CommunityPostSummary; style?: StyleProp<ViewStyle> };

/** The title, and whether the post has pictures. */
export const PostTitleRow = ({ post, style }: PostTitleRowProps) => (
  <View style={[styles.row, style]}>
    <CommunityMainItemTitle style={styles.title}>{post.title}</CommunityMainItemTitle>
    {Boolean(post.thumbnailImage) && <ImagePlaceholderIcon width={16} height={16} />}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flexShrink: 1 },
});
