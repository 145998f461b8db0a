import type { ViewStyle } from 'react-native';

/** For screens that stay mounted while another tab shows; phones take them off the screen themselves. */
export const coveredSceneStyle: ViewStyle = {};
