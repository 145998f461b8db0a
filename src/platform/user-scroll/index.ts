import type { ScrollViewProps } from 'react-native';

/** Properties for a list that tell when the user moves it, as `onScroll` also tells of the app's own moves. */
export const useUserScroll = (tell: () => void): Pick<ScrollViewProps, 'onScrollBeginDrag'> => ({
  onScrollBeginDrag: tell,
});
