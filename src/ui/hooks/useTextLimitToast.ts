import { useEffect, useRef, useState } from 'react';

import { useTagNotification, type TagNotificationType } from '@/ui/overlays';

import { cutText } from './cutText';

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
  throttleMs = 1000,
  normalize = (text) => text,
  initialValue = '',
}: TextLimit) {
  const { open } = useTagNotification();
  const [value, setValue] = useState(initialValue);
  const throttle = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);

  useEffect(() => () => clearTimeout(throttle.current), []);

  const warn = () => {
    if (throttle.current !== undefined) return;
    open({ type, message });
    throttle.current = setTimeout(() => {
      throttle.current = undefined;
    }, throttleMs);
  };

  const handleChange = (text: string) => {
    const next = normalize(text);
    if (next.length > maxLength) warn();
    setValue(cutText(next, maxLength));
  };

  return { value, setValue, handleChange };
}
