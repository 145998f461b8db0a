import { useState } from 'react';

import type { TagNotificationType } from '@/ui/overlays';

import { cutText } from './cutText';
import { useThrottledToast } from './useThrottledToast';

type TextLimit = {
  /** In 16-bit units, as the server counts. */
  maxLength: number;
  message: string;
  type?: TagNotificationType;
  /** Milliseconds after a toast during which the next one is held back. */
  throttleMs?: number;
  normalize?: (text: string) => string;
  initialValue?: string;
};

/** A text that is cut at its limit, with a toast that tells why. */
export function useTextLimitToast({
  maxLength,
  message,
  type = 'warn',
  throttleMs,
  normalize = (text) => text,
  initialValue = '',
}: TextLimit) {
  const show = useThrottledToast(throttleMs);
  const [value, setValue] = useState(initialValue);

  const handleChange = (text: string) => {
    const next = normalize(text);
    if (next.length > maxLength) show({ type, message });
    setValue(cutText(next, maxLength));
  };

  return { value, setValue, handleChange };
}
