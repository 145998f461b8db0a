import { View } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';

type DotProps = {
  size?: number;
  color?: string;
  marginTop?: number;
  marginBottom?: number;
  marginLeft?: number;
  marginRight?: number;
};

/** Stands between the words of a line of details. */
export const Dot = ({
  size = 2.5,
  color = MirvoColor.White,
  marginTop = 0,
  marginBottom = 0,
  marginLeft = 5,
  marginRight = 5,
}: DotProps) => (
  <View
    style={{
      width: size,
      height: size,
      borderRadius: size / 2,
      backgroundColor: color,
      marginTop,
      marginBottom,
      marginLeft,
      marginRight,
    }}
  />
);
