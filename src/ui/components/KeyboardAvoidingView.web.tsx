import { View } from 'react-native';

import type { KeyboardAvoidingViewProps } from '@/platform/keyboard-avoiding-view';
import { useKeyboardHeight } from '@/ui/hooks/useKeyboardHeight';

/** Keeps its content above a touch keyboard. Where the browser shrinks the page itself, nothing is added. */
export function KeyboardAvoidingView({
  behavior: _behavior,
  contentContainerStyle: _contentContainerStyle,
  enabled = true,
  keyboardVerticalOffset = 0,
  style,
  ...props
}: KeyboardAvoidingViewProps) {
  const height = useKeyboardHeight();
  const isCovered = enabled && height > 0;
  return (
    <View
      {...props}
      style={[style, isCovered && { paddingBottom: height + keyboardVerticalOffset }]}
    />
  );
}
