import { MirvoColor } from '@/ui/tokens/colors';

import { Icon } from './Icon';

type BiscuitColoredProps = { size?: number; color?: string };

/** The currency: baked in its own colour, a plain shape in any other. */
export const BiscuitColored = ({
  color = MirvoColor.BiscuitYellow,
  ...props
}: BiscuitColoredProps) => (
  <Icon
    name={color === MirvoColor.BiscuitYellow ? 'BiscuitColored' : 'BiscuitEnabledFilled'}
    color={color}
    {...props}
  />
);
