import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { View } from 'react-native';

import { UserCard } from '@/people/cards/UserCard';
import type { RemovableHandle } from '@/people/cards/UserCardRemovableWrapper';

import { RecommendationUserCard } from './RecommendationUserCard';
import type { RecommendationUserCardProps } from './RecommendationUserCard';

type RecommendationRowProps = RecommendationUserCardProps & {
  ref: Ref<RemovableHandle>;
  /** The way from one card to the next. */
  rowHeight: number;
  paddingHorizontal: number;
};

/** A card of the day in its place in the list. */
export function RecommendationRow({
  ref,
  rowHeight,
  paddingHorizontal,
  ...card
}: RecommendationRowProps) {
  const wrapper = useRef<RemovableHandle>(null);
  const [isLeaving, setIsLeaving] = useState(false);

  useImperativeHandle(ref, () => ({
    triggerRemove: (options) => {
      setIsLeaving(true);
      wrapper.current?.triggerRemove(options);
    },
    restore: (options) => {
      setIsLeaving(false);
      wrapper.current?.restore(options);
    },
  }));

  return (
    <UserCard.RemovableWrapper
      ref={wrapper}
      cardHeight={rowHeight}
      containerStyle={{ paddingHorizontal }}
    >
      {/* The card's other buttons pass under a finger that taps twice. */}
      <View style={{ pointerEvents: isLeaving ? 'none' : 'auto' }}>
        <RecommendationUserCard {...card} />
      </View>
    </UserCard.RemovableWrapper>
  );
}
