import type { StyleProp, ViewStyle } from 'react-native';

import { useCountry, type Country } from '@/core/market';
import { Logo } from '@/ui/illustrations/Logo';
import { MirvoColor } from '@/ui/tokens/colors';

type ByMarket<Value> = Partial<Record<Country, Value>>;

type MirvoLogoProps = {
  color?: string;
  width?: ByMarket<number>;
  height?: ByMarket<number>;
  style?: ByMarket<StyleProp<ViewStyle>>;
};

const defaultWidth = { KR: 52, JP: 94 };
const HEIGHT = 24;

/** The product's name as the current market writes it. */
export function MirvoLogo({ color = MirvoColor.Black, width, height, style }: MirvoLogoProps) {
  const { country } = useCountry();
  return (
    <Logo
      market={country}
      color={color}
      width={width?.[country] ?? defaultWidth[country]}
      height={height?.[country] ?? HEIGHT}
      style={style?.[country]}
    />
  );
}
