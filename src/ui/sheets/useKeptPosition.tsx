import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import type BottomSheet from '@gorhom/bottom-sheet';
import { useRef, useState, type RefObject } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const atOnce = { duration: 1 };
const FINDING_MS = 50;

/** Tells when the sheet knows again where it can stand: its positions are the space above it. */
function PositionWatch({ onReturn }: { onReturn: () => void }) {
  const { animatedDetentsState } = useBottomSheetInternal();
  useAnimatedReaction(
    () => (animatedDetentsState.get().detents?.[0] ?? 0) > 0,
    (isKnown, wasKnown) => {
      if (isKnown && wasKnown === false) scheduleOnRN(onReturn);
    },
  );
  return null;
}

type KeptPosition = {
  sheet: RefObject<BottomSheet | null>;
  /** The position in which the sheet opens. */
  first: number;
  /** Told where the user or the screen has put it. */
  onChange: (position: number) => void;
};

/**
 * Puts a sheet that belongs to its screen back where it stood before another screen covered it. In
 * browsers a covered sheet has no height and loses its position: where it stands then is no place of
 * rest, and nobody should see it search for that afterwards.
 */
export function useKeptPosition({ sheet, first, onChange }: KeptPosition) {
  const height = useRef(0);
  const restingAt = useRef(first);
  const [isLost, setIsLost] = useState(false);

  const findPosition = () => {
    sheet.current?.snapToIndex(restingAt.current, atOnce);
    setTimeout(() => setIsLost(false), FINDING_MS);
  };

  return {
    /** While true, the sheet must not be seen. */
    isLost,
    /** For the view around the sheet. */
    measureRoom: ({ nativeEvent }: LayoutChangeEvent) => {
      height.current = nativeEvent.layout.height;
      if (height.current === 0) setIsLost(true);
    },
    /** For the sheet itself. */
    handleChange: (position: number) => {
      if (isLost || height.current === 0) return;
      restingAt.current = position;
      onChange(position);
    },
    /** Goes into the sheet. */
    watch: <PositionWatch onReturn={findPosition} />,
  };
}
