import type { StyleProp, ViewStyle } from 'react-native';

import { Drawing } from './Drawing';
import { DIGIT_GRID, drawDigits } from './lettering';

export type GraphicNumbersProps = {
  value: number;
  /** The height of a digit; a digit is 0.65 times as wide. */
  height?: number;
  color?: string;
  hasPlus?: boolean;
  hasComma?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function GraphicNumbers({
  value,
  height = 24,
  color = '#0F0F0F',
  hasPlus = false,
  hasComma = true,
  style,
}: GraphicNumbersProps) {
  const digits = Math.max(0, Math.trunc(value)).toString();
  const grouped = hasComma ? digits.replace(/\B(?=(\d{3})+$)/g, ',') : digits;
  const { width, content } = drawDigits((hasPlus ? '+' : '') + grouped, color);
  return <Drawing content={content} grid={[width, DIGIT_GRID[1]]} height={height} style={style} />;
}
