/*
 * Draws the product's name as strokes on the grid chosen by `market`; a single given size sets the
 * other through `Drawing`, so KR at height 48 is 104 wide.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { Drawing } from './Drawing';
import { drawLettering, productNames } from './lettering';

type LogoProps = {
  market: 'KR' | 'JP';
  color?: string;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
};

/** The product's name in the market's script. */
export function Logo({ market, color = '#0F0F0F', width, height, style }: LogoProps) {
  const name = productNames[market];
  return (
    <Drawing
      content={drawLettering(name, color)}
      grid={name.grid}
      width={width}
      height={height}
      style={style}
    />
  );
}
