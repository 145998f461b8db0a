import type { TextStyle } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';

/** Keeps white letters readable on light clothes, where the card's shade alone is too faint. */
export const photoText: TextStyle = { textShadowColor: MirvoColor.BlackOp60, textShadowRadius: 5 };
