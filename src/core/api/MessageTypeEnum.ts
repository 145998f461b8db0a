import type { NotificationMessageType } from './records/notification';

/** Kinds of notices that the server has for a user. */
export const MessageTypeEnum = {
  SERVICE_SUSPENDED: 'service_block',
  SERVICE_SUSPENDED_CANCEL: 'service_block_cancel',
  ALERT: 'alert',
  IMAGE_REJECTION: 'image_rejection',
  IMAGE_REQUIRED: 'image_required',
  LIVENESS_FORCE: 'liveness_force',
  COMPLETED_MISSION: 'completed_mission',
  IDENTITY_VERIFICATION_FAILED: 'identity_verification_failed',
  IMAGE_COMPARISON_FAILED: 'image_comparison_failed',
  IDENTITY_VERIFICATION_SUCCESS: 'identity_verification_success',
} as const satisfies Record<string, NotificationMessageType>;
