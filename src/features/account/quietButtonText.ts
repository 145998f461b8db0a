import type { TextStyle } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';

/** The label of a button that stands back behind the main one above it. */
export const quietButtonText: TextStyle = {
  fontSize: 14,
  fontWeight: 600,
  color: MirvoColor.Gray800,
};
