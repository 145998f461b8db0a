import {
  KeyboardAvoidingView as PhoneKeyboardAvoidingView,
  type KeyboardAvoidingViewProps,
} from '@/platform/keyboard-avoiding-view';

/** Keeps its content above the keyboard. */
export const KeyboardAvoidingView = (props: KeyboardAvoidingViewProps) => (
  <PhoneKeyboardAvoidingView behavior="padding" {...props} />
);
