import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { iconTable, type IconName, type IconPart } from './iconTable';

const GRID = 24;
const STROKE = 1.8;
const BLACK = '#0F0F0F';
const WHITE = '#FCFCFC';

/** Beside a long text a browser would shrink the drawing; phones don't. */
const rigid = { flexShrink: 0 };

type IconProps = {
  name: IconName;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

function pathProps(part: IconPart, color: string) {
  const paint = part.color ?? (part.draw === 'cut' ? WHITE : color);
  const isFilled = part.draw === 'fill' || part.draw === 'body';
  const isStroked = part.draw !== 'fill';
  return {
    d: part.d,
    opacity: part.opacity,
    fill: isFilled ? paint : 'none',
    fillRule: 'evenodd' as const,
    stroke: isStroked ? paint : 'none',
    strokeWidth: part.width ?? STROKE,
    strokeLinecap: 'round' as const,
    strokeLinejoin: 'round' as const,
  };
}

/** The parts of an icon overlap: a translucent colour would be darker there, so all fade as one. */
function splitOpacity(color: string) {
  const [, base, opacity] = /^rgba\((.+),\s*([\d.]+)\)$/.exec(color) ?? [];
  return base ? { paint: `rgb(${base})`, opacity: Number(opacity) } : { paint: color };
}

/** An ornament to screen readers: what a picture says, the control or text around it says in words. */
export function Icon({ name, size = 24, color = BLACK, style }: IconProps) {
  const { paint, opacity } = splitOpacity(color);
  return (
    <Svg
      width={size}
      height={size}
      viewBox={`0 0 ${GRID} ${GRID}`}
      fill="none"
      aria-hidden
      style={[rigid, opacity !== undefined && { opacity }, style]}
    >
      {iconTable[name].map((part) => (
        <Path key={part.draw + part.d} {...pathProps(part, paint)} />
      ))}
    </Svg>
  );
}
