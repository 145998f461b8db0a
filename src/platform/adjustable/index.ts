import type { Adjustable } from './types';

/**
 * iPhones know neither role, and any `role` would win over the one that they know. A double tap that
 * nobody takes becomes a touch in the middle of the control.
 */
export const adjustable: Adjustable = (_role, onConfirm) => ({
  accessibilityRole: 'adjustable',
  onAccessibilityTap: () => onConfirm?.(),
});
