import { Easing } from 'react-native-reanimated';

import { mapStyle } from './map/mapStyle';

const HANDLE_HEIGHT = 20;
const RESTING_HEIGHT = 144;

/** Measures and times that the map, the sheet and the buttons over them share. Lengths are in points. */
export const NEARBY = {
  map: {
    color: { geometryFill: '#F1F0ED' },
    customStyle: { default: mapStyle },
    /** Metres around the middle of a cell within which the map may choose it. */
    radius: { fetchableApi: 800 },
  },
  pin: { width: 30, height: 42, animationDuration: { up: 50, down: 100, fadeInOut: 200 } },
  bottomSheet: {
    handleHeight: HANDLE_HEIGHT,
    minHeight: RESTING_HEIGHT,
    snapPoints: {
      default: [HANDLE_HEIGHT, RESTING_HEIGHT, '82%'],
      empty: [HANDLE_HEIGHT, RESTING_HEIGHT, 240],
    },
    duration: 250,
    easing: Easing.out(Easing.exp),
  },
};
