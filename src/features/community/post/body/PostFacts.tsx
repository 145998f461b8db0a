import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import type { CommunityPostRecord } from '@/core/api/records/community';
import {
  CommunityPostMetadataRow,
  type CommunityPostMetadataItem,
} from '@/features/community/parts/CommunityPostMetadataRow';
import { Text } from '@/ui/components/Text';
import { RatingUpFilledIcon } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';

import { useCommunityDetailContext } from '../CommunityDetailProvider';
import { CommunityDetailShareButton } from './CommunityDetailShareButton';

const ViewCountContent = ({ text }: { text: string }) => (
  <View style={styles.voters}>
    <RatingUpFilledIcon width={16} color={MirvoColor.BlackOp60} />
    <Text size={13} lineHeight={18} color="black-op-60">
      {text}
    </Text>
  </View>
);

/** How often the post was read, and what else can be done with it. */
export function PostFacts({ post }: { post: CommunityPostRecord }) {
  const { t } = useTranslation();
  const { openPostVoterList, handleReportPost, canSharePost, handleSharePost } =
    useCommunityDetailContext();
  const { isMine, upvoteCount, viewCount } = post;

  const views: CommunityPostMetadataItem = { content: `${t('조회.t')} ${viewCount}` };
  const report: CommunityPostMetadataItem = { content: t('신고.t'), onPress: handleReportPost };
  const votersText = t('{{count}}명 보기.t', { count: upvoteCount });
  const voters: CommunityPostMetadataItem = {
    content: <ViewCountContent text={votersText} />,
    label: votersText,
    onPress: openPostVoterList,
  };
  const ownItems = upvoteCount > 0 ? [voters, views] : [views];
  return (
    <View style={styles.row}>
      <CommunityPostMetadataRow items={isMine ? ownItems : [views, report]} />
      {canSharePost && <CommunityDetailShareButton onPress={handleSharePost} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 28,
    paddingHorizontal: 16,
  },
  voters: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
