/** Browsers know gestures everywhere on a page. */
export { View as GestureRoot } from 'react-native';
