import type { ReactNode, Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

import { skippedByTab } from '@/platform/pressable/skippedByTab';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

type SwipeableRowProps = {
  /** Whose chat it is. */
  nickname: string;
  /** The row has begun to follow a finger. */
  onSwipe: () => void;
  onOpen: () => void;
  onLeave: () => void;
  children: ReactNode;
  ref: Ref<SwipeableMethods>;
};

/** Swiped to the left, a chat uncovers the way out of it. */
export function SwipeableRow({
  nickname,
  onSwipe,
  onOpen,
  onLeave,
  children,
  ref,
}: SwipeableRowProps) {
  const { t } = useTranslation();
  return (
    <Swipeable
      ref={ref}
      overshootRight={false}
      onSwipeableOpenStartDrag={onSwipe}
      onSwipeableCloseStartDrag={onSwipe}
      onSwipeableWillOpen={onOpen}
      renderRightActions={() => (
        <Touchable
          label={`${nickname}, ${t('나가기.t')}`}
          style={styles.leave}
          onPress={onLeave}
          // Nobody sees it before a swipe; keyboards leave by the chat's own menu.
          {...skippedByTab}
        >
          <Typography variant="bigBody3M" color="white">
            {t('나가기.t')}
          </Typography>
        </Touchable>
      )}
    >
      {children}
    </Swipeable>
  );
}

const styles = StyleSheet.create({
  leave: {
    minWidth: 80,
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: MirvoColor.NotiRed,
  },
});
