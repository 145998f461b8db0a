import { StyleSheet } from 'react-native';

import type { RecommendationOrderItem } from '@/core/api/records/match';
import { FullUserCard } from '@/people/cards/FullUserCard';
import { fullUserCardItemAdapter } from '@/people/cards/fullUserCardItemAdapter';
import { MirvoColor } from '@/ui/tokens/colors';

import type { CardPosition, LikeAction } from './useMatchRecommendationAction';

export type RecommendationUserCardProps = {
  index: number;
  item: RecommendationOrderItem;
  height: number;
  borderRadius: number;
  navigateToUserProfile: (card: CardPosition) => void;
  passUserCard: (card: CardPosition) => void;
  likeAndSparkUserCard: (card: CardPosition & { action: LikeAction }) => void;
};

export function RecommendationUserCard({
  index,
  item,
  height,
  borderRadius,
  navigateToUserProfile,
  passUserCard,
  likeAndSparkUserCard,
}: RecommendationUserCardProps) {
  const card = { cardItemIndex: index, profileId: item.data.profileId };
  return (
    <FullUserCard
      cardItem={fullUserCardItemAdapter({ userData: item.data.profile })}
      height={height}
      borderRadius={borderRadius}
      containerStyle={styles.card}
      onPressCard={() => navigateToUserProfile(card)}
      onPressPass={() => passUserCard(card)}
      onPressLike={() => likeAndSparkUserCard({ ...card, action: 'send-like' })}
      onPressSpark={() => likeAndSparkUserCard({ ...card, action: 'send-special-like' })}
    />
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: MirvoColor.BlackOp07 },
});
