import { useWindowDimensions } from 'react-native';

/** Points. Phones below this leave little of a photo, or of a list, between what has a fixed height. */
const ROOMY_HEIGHT = 720;

export const useIsLowWindow = (): boolean => useWindowDimensions().height < ROOMY_HEIGHT;
