import { ImpactFeedbackStyle, NotificationFeedbackType } from 'expo-haptics';

import type { ImpactStrength, Outcome } from './types';

export const impactStyles: Record<ImpactStrength, ImpactFeedbackStyle> = {
  light: ImpactFeedbackStyle.Light,
  medium: ImpactFeedbackStyle.Medium,
  heavy: ImpactFeedbackStyle.Heavy,
};

export const outcomeTypes: Record<Outcome, NotificationFeedbackType> = {
  success: NotificationFeedbackType.Success,
  warning: NotificationFeedbackType.Warning,
  error: NotificationFeedbackType.Error,
};
