import { useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

import { trapFocus } from '@/platform/focus-trap';

/** A view that, while it is there, keeps keyboard and screen reader from what lies below it. */
export function FocusTrap(props: ViewProps) {
  const view = useRef<View>(null);
  useLayoutEffect(() => trapFocus(view.current), []);
  return <View ref={view} aria-modal {...props} />;
}
