import type { ReactNode } from 'react';
import { Platform } from 'react-native';

import { resolveColor, type ColorInput } from '@/ui/tokens/colorToken';
import { convertToAndroidEmojiSafeColor, hasEmoji } from '@/ui/tokens/emojiSafeColor';

const containsEmoji = (content: ReactNode): boolean =>
  typeof content === 'string'
    ? hasEmoji(content)
    : Array.isArray(content) && content.some(containsEmoji);

export const drawnTextColor = (color: ColorInput, content: ReactNode): string =>
  (Platform.OS === 'android' && containsEmoji(content)
    ? convertToAndroidEmojiSafeColor(color)
    : undefined) ?? resolveColor(color);
