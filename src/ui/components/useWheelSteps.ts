import type { RefObject } from 'react';
import type { View } from 'react-native';

/** `step` is told by how many rows the wheel or the arrow keys turn the picker. Phones have neither. */
export const useWheelSteps = (_view: RefObject<View | null>, _step: (rows: number) => void) =>
  undefined;
