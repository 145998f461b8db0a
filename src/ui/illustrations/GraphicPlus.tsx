import Svg, { Path } from 'react-native-svg';

type GraphicPlusProps = { size?: number; color?: string };

/** Stands between two rows of graphic digits, with their stroke. */
export const GraphicPlus = ({ size = 10, color = '#0F0F0F' }: GraphicPlusProps) => (
  <Svg aria-hidden width={size} height={size} viewBox="0 0 10 10">
    <Path d="M5 1.2v7.6M1.2 5h7.6" stroke={color} strokeWidth={2.4} strokeLinecap="round" />
  </Svg>
);
