import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { CommunityVoteType } from '@/core/api/records/community';
import { Text } from '@/ui/components/Text';
import { Touchable } from '@/ui/components/Touchable';
import { RatingDownFilledIcon, RatingDownIcon, RatingUpFilledIcon, RatingUpIcon } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';
import type { ColorInput } from '@/ui/tokens/colorToken';

const votes = [
  {
    type: 'downvote',
    label: '비추천.t',
    IdleIcon: RatingDownIcon,
    ActiveIcon: RatingDownFilledIcon,
    color: MirvoColor.BlackOp60,
    background: MirvoColor.Gray200,
  },
  {
    type: 'upvote',
    label: '추천.t',
    IdleIcon: RatingUpIcon,
    ActiveIcon: RatingUpFilledIcon,
    color: MirvoColor.MirvoPurple,
    background: MirvoColor.MirvoPurpleOp05,
  },
] as const;

type VoteButtonProps = {
  vote: (typeof votes)[number];
  count: number;
  currentVote: CommunityVoteType | null;
  onVote: (type: CommunityVoteType) => void;
};

function VoteButton({ vote, count, currentVote, onVote }: VoteButtonProps) {
  const { t } = useTranslation();
  const { type, label, IdleIcon, ActiveIcon, color, background } = vote;
  const isActive = currentVote === type;
  // One vote has to be taken back before the other.
  const isDisabled = currentVote !== null && !isActive;
  const countColor: ColorInput = isActive ? color : isDisabled ? 'black-op-20' : 'black-op-40';
  return (
    <View style={styles.vote}>
      <Touchable
        label={t(label)}
        aria-selected={isActive}
        disabled={isDisabled}
        onPress={() => onVote(type)}
        style={({ pressed }) => [
          styles.circle,
          isActive && { backgroundColor: background },
          pressed && styles.pressed,
        ]}
      >
        {isActive ? (
          <ActiveIcon width={28} color={color} />
        ) : (
          <IdleIcon width={28} color={isDisabled ? MirvoColor.BlackOp20 : MirvoColor.BlackOp60} />
        )}
      </Touchable>
      <Text size={14} lineHeight={18} color={countColor}>
        {count}
      </Text>
    </View>
  );
}

type CommunityDetailVoteButtonsProps = {
  upvoteCount: number;
  downvoteCount: number;
  currentVote: CommunityVoteType | null;
  containerStyle?: StyleProp<ViewStyle>;
  onVote: (type: CommunityVoteType) => void;
};

export function CommunityDetailVoteButtons({
  upvoteCount,
  downvoteCount,
  currentVote,
  containerStyle,
  onVote,
}: CommunityDetailVoteButtonsProps) {
  const counts = { upvote: upvoteCount, downvote: downvoteCount };
  return (
    <View style={[styles.row, containerStyle]}>
      {votes.map((vote) => (
        <VoteButton
          key={vote.type}
          vote={vote}
          count={counts[vote.type]}
          currentVote={currentVote}
          onVote={onVote}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  vote: { alignItems: 'center', gap: 4 },
  circle: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: MirvoColor.Gray200,
  },
  pressed: { opacity: 0.7 },
});
