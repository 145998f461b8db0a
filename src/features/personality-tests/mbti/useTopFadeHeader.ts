import {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';

/** From 0 at the top of the page to 1 when the card's lower edge passes under the header's. */
function getFadeOpacity(offset: number, cardHeight: number, headerHeight: number): number {
  'worklet';
  return Math.min(1, Math.max(0, offset / Math.max(cardHeight - headerHeight, 1)));
}

/** Fades a header in while the card at the top of the page scrolls away under it. */
export function useTopFadeHeader({ headerHeight }: { headerHeight: number }) {
  const offset = useSharedValue(0);
  const cardHeight = useSharedValue(0);

  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    offset.set(contentOffset.y);
  });
  const onCardLayout = (height: number) => cardHeight.set(height);

  const headerStyle = useAnimatedStyle(() => ({
    opacity: getFadeOpacity(offset.get(), cardHeight.get(), headerHeight),
  }));
  const groundStyle = useAnimatedStyle(() => ({ opacity: offset.get() > 0 ? 1 : 0 }));
  const activeIconStyle = useAnimatedStyle(() => ({
    opacity: getFadeOpacity(offset.get(), cardHeight.get(), headerHeight),
  }));

  return { onScroll, onCardLayout, headerStyle, groundStyle, activeIconStyle };
}
