import type { StyleProp, ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';

export type Grid = readonly [width: number, height: number];

type DrawingProps = {
  /** The elements inside the picture, as SVG text. */
  content: string;
  /** Width and height of the ground the picture is drawn on; also its size unless told otherwise. */
  grid: Grid;
  width?: number;
  height?: number;
  /** `cover` fills the frame and cuts what stands out; `contain` shows everything. */
  fit?: 'contain' | 'cover';
  style?: StyleProp<ViewStyle>;
};

/** An ornament to screen readers, as icons are. */
export function Drawing({ content, grid, width, height, fit = 'contain', style }: DrawingProps) {
  const [gridWidth, gridHeight] = grid;
  const size = {
    width: width ?? (height ? (height * gridWidth) / gridHeight : gridWidth),
    height: height ?? (width ? (width * gridHeight) / gridWidth : gridHeight),
  };
  const aspect = fit === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet';
  const xml = `<svg viewBox="0 0 ${gridWidth} ${gridHeight}" preserveAspectRatio="${aspect}">${content}</svg>`;
  // Without `override` browsers would also get the whole drawing as an attribute.
  return <SvgXml xml={xml} override={{ style: [size, style], 'aria-hidden': true }} />;
}
