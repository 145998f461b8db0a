import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Where the page's top bar begins: in a browser there is no inset, and the bar would stick to the edge. */
export const useBarTop = () => Math.max(useSafeAreaInsets().top, 24);
