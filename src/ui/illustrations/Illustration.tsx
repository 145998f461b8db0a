import type { StyleProp, ViewStyle } from 'react-native';

import { Drawing } from './Drawing';
import { illustrationTable, type IllustrationType } from './illustrationTable';

export type IllustrationProps = {
  type: IllustrationType;
  /** With one of the two sizes the other follows; with none the picture has its own size. */
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
};

export function Illustration({ type, width, height, style }: IllustrationProps) {
  const { grid, draw, fit } = illustrationTable[type];
  return (
    <Drawing content={draw()} grid={grid} fit={fit} width={width} height={height} style={style} />
  );
}
