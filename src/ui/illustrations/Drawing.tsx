import type { StyleProp, ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';

export type DrawingProps = {
  /** The elements inside the picture, as SVG text. */
  content: string;
  /** Width and height of the ground the picture is drawn on. */
  grid: readonly [number, number];
  width: number;
  height: number;
  /** `cover` fills the frame and cuts what stands out; `contain` shows everything. */
  fit?: 'contain' | 'cover';
  style?: StyleProp<ViewStyle>;
};

export function Drawing({ content, grid, width, height, fit = 'contain', style }: DrawingProps) {
  const aspect = fit === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet';
  const xml = `<svg viewBox="0 0 ${grid[0]} ${grid[1]}" preserveAspectRatio="${aspect}">${content}</svg>`;
  return <SvgXml xml={xml} width={width} height={height} style={style} />;
}
