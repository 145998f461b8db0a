import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import type { UserData } from '@/core/api/records/person';
import { FullUserCard, type FullUserCardProps } from '@/people/cards/FullUserCard';
import { fullUserCardItemAdapter } from '@/people/cards/fullUserCardItemAdapter';
import { UserCard } from '@/people/cards/UserCard';
import type { RemovableHandle } from '@/people/cards/UserCardRemovableWrapper';
import { MirvoColor } from '@/ui/tokens/colors';

type RecommendationRowProps = Omit<FullUserCardProps, 'cardItem' | 'containerStyle'> & {
  ref: Ref<RemovableHandle>;
  person: UserData;
  /** The way from one card to the next. */
  rowHeight: number;
  paddingHorizontal: number;
};

/** A card of the day in its place in the list. */
export function RecommendationRow({
  ref,
  person,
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
        <FullUserCard
          {...card}
          cardItem={fullUserCardItemAdapter({ userData: person })}
          containerStyle={styles.card}
        />
      </View>
    </UserCard.RemovableWrapper>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: MirvoColor.BlackOp07 },
});
