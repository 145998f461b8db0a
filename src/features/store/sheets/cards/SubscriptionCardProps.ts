import type { SubscriptionProduct } from '../../core/types';

export type SubscriptionState =
  | 'default'
  | 'active'
  /** Still running, but it ends with its period. */
  | 'cancelled';

/** A plan as its cards show it. */
export type SubscriptionCardProps = SubscriptionProduct['customItem'] & {
  state?: SubscriptionState;
  /** The user holds a lower plan. */
  isUpgradeRecommended?: boolean;
  hideBottomArea?: boolean;
  /** Start and end of the current period. */
  startedAt?: string;
  renewsAt?: string;
  onPress?: () => void;
  onPressMore?: () => void;
  isSelected?: boolean;
  onChange?: (productId: string) => void;
};
