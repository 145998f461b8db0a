/*
 * Types the badge counts and the messages for the user, whose body carries a list in `data` and
 * text maps in `meta`.
 */
import type { ApiBody } from './common';

export interface ServerBadgeCounts {
  /**
   * Either count may be missing and needs a default before adding: undefined + 2 is NaN.
   */
  likeFromCount?: number;
  ratedUpCount?: number;
}

export type NotificationMessageType =
  | 'service_block'
  | 'service_block_cancel'
  | 'alert'
  | 'image_rejection'
  | 'image_required'
  | 'liveness_force'
  | 'completed_mission'
  | 'identity_verification_failed'
  | 'image_comparison_failed'
  | 'identity_verification_success';

export interface NotificationMessageItem {
  id: number;
  type: NotificationMessageType;
  /** Each description is a reason code or a plain text. */
  data: { description: string }[];
}

export interface NotificationMessageMeta {
  suspend?: Record<string, string>;
  alert?: Record<string, string>;
}

export type NotificationMessageBody = ApiBody<NotificationMessageItem[], NotificationMessageMeta>;
