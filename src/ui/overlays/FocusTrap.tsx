import { useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

import { trapFocus } from '@/platform/focus-trap';

type FocusTrapProps = ViewProps & {
  /** False while the view stays on a screen that isn't in front. */
  isActive?: boolean;
};

/** A view that, while it is there, keeps keyboard and screen reader from what lies below it. */
export function FocusTrap({ isActive = true, ...props }: FocusTrapProps) {
  const view = useRef<View>(null);
  useLayoutEffect(() => (isActive ? trapFocus(view.current) : undefined), [isActive]);
  // A plain view doesn't pass `aria-modal` on to iPhones.
  return <View ref={view} aria-modal={isActive} accessibilityViewIsModal={isActive} {...props} />;
}
