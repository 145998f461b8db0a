import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { View } from 'react-native';

import { UserCard } from '@/features/person/UserCard';
import type { RemovableHandle } from '@/features/person/UserCardRemovableWrapper';

import { RecommendationUserCard } from './RecommendationUserCard';
import type { RecommendationUserCardProps } from './RecommendationUserCard';
import { SwipeableCard } from './SwipeableCard';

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

  const isMoving = useRef(false);
  const noteMove = (isMovingNow: boolean) => {
    // Browsers send a click right after a mouse has let go of the card.
    if (isMovingNow) isMoving.current = true;
    else setTimeout(() => (isMoving.current = false));
  };
  const unlessMoving =
    <Press,>(act: (press: Press) => void) =>
    (press: Press) => {
      if (!isMoving.current) act(press);
    };

  const position = { cardItemIndex: card.index, profileId: card.item.data.profileId };
  return (
    <UserCard.RemovableWrapper
      ref={wrapper}
      cardHeight={rowHeight}
      containerStyle={{ paddingHorizontal }}
    >
      {/* The card's other buttons pass under a finger that taps twice. */}
      <View style={{ pointerEvents: isLeaving ? 'none' : 'auto' }}>
        <SwipeableCard
          onSwipeLeft={() => card.passUserCard(position)}
          onSwipeRight={() => card.likeAndSparkUserCard({ ...position, action: 'send-like' })}
          onMove={noteMove}
        >
          <RecommendationUserCard
            {...card}
            navigateToUserProfile={unlessMoving(card.navigateToUserProfile)}
            passUserCard={unlessMoving(card.passUserCard)}
            likeAndSparkUserCard={unlessMoving(card.likeAndSparkUserCard)}
          />
        </SwipeableCard>
      </View>
    </UserCard.RemovableWrapper>
  );
}
