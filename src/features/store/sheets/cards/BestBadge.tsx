import type { StyleProp, ViewStyle } from 'react-native';

import { Chip } from '@/ui/components/Chip';
import { MirvoColor } from '@/ui/tokens/colors';

/** Lies on the edge of what it recommends; the caller places it. */
export const BestBadge = ({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) => (
  <Chip label="BEST" fontSize={14} lineHeight={18} containerStyle={[badge, containerStyle]} />
);

const badge = {
  paddingVertical: 2,
  paddingHorizontal: 6,
  borderRadius: 4,
  backgroundColor: MirvoColor.MirvoPurple,
};
