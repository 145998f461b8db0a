import type {
  NotificationMessageBody,
  NotificationMessageItem,
  NotificationMessageMeta,
  NotificationMessageType,
} from '@/core/api/records/notification';
import type { SessionRecord } from '@/core/session/session';

export type SelectedNotificationMessage = {
  id?: number;
  type?: NotificationMessageType;
  description?: string;
  /** The reasons as the server sent them: codes or plain texts. */
  originalDescriptions?: string[];
};

const metaNames: Partial<Record<NotificationMessageType, keyof NotificationMessageMeta>> = {
  service_block: 'suspend',
  alert: 'alert',
};

function describe({ type, data }: NotificationMessageItem, meta?: NotificationMessageMeta): string {
  const metaName = metaNames[type];
  const texts = metaName && meta?.[metaName];
  return data.map(({ description }) => texts?.[description] ?? description).join(' · ');
}

/** The one notice that the app acts on: the newest for who is suspended, else the oldest. */
export function selectMessage(
  { data: items, meta }: NotificationMessageBody,
  { userState, reviewState }: Pick<SessionRecord, 'userState' | 'reviewState'>,
): SelectedNotificationMessage {
  const isSuspended = userState === 'suspended' && (reviewState ?? 'not_set') === 'not_set';
  const item = isSuspended ? items.at(-1) : items[0];
  if (!item) return {};
  return {
    id: item.id,
    type: item.type,
    description: describe(item, meta),
    originalDescriptions: item.data.map(({ description }) => description),
  };
}
