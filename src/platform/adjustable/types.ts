import type { ViewProps } from 'react-native';

/**
 * Answers the props of a control whose value screen readers move step by step. `onConfirm` is
 * VoiceOver's double tap.
 */
export type Adjustable = (role: 'slider' | 'spinbutton', onConfirm?: () => void) => ViewProps;
