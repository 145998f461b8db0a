import type { QueryClient } from '@tanstack/react-query';

import { createQueryKey } from '@/core/api';
import type { SettingChange, UserSetting } from '@/core/api/records/setting';

export const settingKey = createQueryKey('UserSetting');

type Field = SettingChange['type'];

/** The changes of one field that are still under way. */
type OpenChanges = {
  count: number;
  /** What the server holds, as far as its answers tell. */
  held: boolean | undefined;
};

const openChanges = new Map<Field, OpenChanges>();

/** Of a load that a change has met nobody knows which value it tells. */
let hasMetLoad = false;

const show = (client: QueryClient, field: Field, value: boolean | undefined) =>
  client.setQueryData<UserSetting>(settingKey, (setting) =>
    setting ? { ...setting, [field]: value } : undefined,
  );

/**
 * Shows the change at once and sends it. A refused one is taken back alone: other fields, and a later
 * change of the same field, stay as the user left them. Fails as `send` fails.
 */
export async function changeSetting(
  client: QueryClient,
  { type: field, value }: SettingChange,
  send: () => Promise<unknown>,
  lastSeen: UserSetting = {},
): Promise<void> {
  const cached = client.getQueryData<UserSetting>(settingKey);
  const before: Partial<Record<Field, boolean>> = cached ?? lastSeen;
  const changes = openChanges.get(field) ?? { count: 0, held: before[field] };
  openChanges.set(field, changes);
  changes.count += 1;

  hasMetLoad ||= client.isFetching({ queryKey: settingKey }) > 0;
  // An answer that is on its way still tells the old value.
  if (cached) void client.cancelQueries({ queryKey: settingKey });
  client.setQueryData<UserSetting>(settingKey, { ...before, [field]: value });

  try {
    await send();
    changes.held = value;
  } finally {
    changes.count -= 1;
    if (changes.count === 0) {
      openChanges.delete(field);
      // Also after a success: a load that was quicker has brought the old value back.
      show(client, field, changes.held);
    }
    hasMetLoad ||= client.isFetching({ queryKey: settingKey }) > 0;
    if (openChanges.size > 0) void client.cancelQueries({ queryKey: settingKey });
    else if (hasMetLoad) {
      hasMetLoad = false;
      void client.invalidateQueries({ queryKey: settingKey });
    }
  }
}
