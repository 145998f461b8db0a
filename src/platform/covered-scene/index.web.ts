import type { ViewStyle } from 'react-native';

/**
 * The browser only lays the next tab over the last one: without this, covered texts and buttons could
 * still be found by screen readers and the tab key.
 */
export const coveredSceneStyle = { visibility: 'hidden' } as ViewStyle;
