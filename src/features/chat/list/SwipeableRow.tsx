import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

import { Touchable } from '@/ui/components/Touchable';

import type { ChatChannel } from '../service/ChatChannel';
import { getPartnerUser } from '../service/getPartnerUser';

/** A button behind a row, uncovered by swiping the row to the left. */
export type SwipeAction = {
  /** What a screen reader says. */
  label: string;
  content: ReactNode;
  backgroundColor: string;
  onPress: (channel: ChatChannel) => void;
};

type SwipeableRowProps = {
  channel: ChatChannel;
  actions: readonly SwipeAction[];
  /** The row has begun to follow a finger. */
  onSwipe: () => void;
  onOpen: () => void;
  children: ReactNode;
  ref: Ref<SwipeableMethods>;
};

export const SwipeableRow = ({
  channel,
  actions,
  onSwipe,
  onOpen,
  children,
  ref,
}: SwipeableRowProps) => (
  <Swipeable
    ref={ref}
    overshootRight={false}
    onSwipeableOpenStartDrag={onSwipe}
    onSwipeableCloseStartDrag={onSwipe}
    onSwipeableWillOpen={onOpen}
    renderRightActions={() => (
      <View style={styles.actions}>
        {actions.map(({ label, content, backgroundColor, onPress }) => (
          <Touchable
            key={label}
            label={`${getPartnerUser(channel).nickname ?? ''}, ${label}`}
            style={[styles.action, { backgroundColor }]}
            onPress={() => onPress(channel)}
          >
            {content}
          </Touchable>
        ))}
      </View>
    )}
  >
    {children}
  </Swipeable>
);

const styles = StyleSheet.create({
  actions: { flexDirection: 'row' },
  action: { minWidth: 80, paddingHorizontal: 16, alignItems: 'center', justifyContent: 'center' },
});
