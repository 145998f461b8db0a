import type { ViewStyle } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';

/** The ground that sets one group of switches apart from the next. */
export const settingCard: ViewStyle = {
  marginHorizontal: 16,
  marginTop: 8,
  borderRadius: 12,
  backgroundColor: MirvoColor.Gray200,
};
