import { Drawing } from './Drawing';
import { DIGIT_GRID, drawDigits } from './lettering';

type GraphicNumbersProps = {
  value: number;
  /** The height of a digit; a digit is 0.65 times as wide. */
  height?: number;
  color?: string;
};

export function GraphicNumbers({ value, height = 24, color = '#0F0F0F' }: GraphicNumbersProps) {
  const digits = Math.max(0, Math.trunc(value)).toString();
  const { width, content } = drawDigits(digits.replace(/\B(?=(\d{3})+$)/g, ','), color);
  return <Drawing content={content} grid={[width, DIGIT_GRID[1]]} height={height} />;
}
