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
  /** What the last of them sets. */
  wanted?: boolean;
};

const openChangesByQuery = new WeakMap<object, Map<Field, OpenChanges>>();

/** They belong to the cached record, which a sign-out drops: the next user's begins with none. */
function getOpenChanges(client: QueryClient): Map<Field, OpenChanges> {
  const query = client.getQueryCache().build(client, { queryKey: settingKey });
  const openChanges = openChangesByQuery.get(query) ?? new Map<Field, OpenChanges>();
  openChangesByQuery.set(query, openChanges);
  return openChanges;
}

/** A load that is quicker than a change still tells the old value, and must not move its switch back. */
export function withOpenChanges(client: QueryClient, loaded: UserSetting): UserSetting {
  return [...getOpenChanges(client)].reduce(
    (setting, [field, { wanted }]) => ({ ...setting, [field]: wanted }),
    loaded,
  );
}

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
  const openChanges = getOpenChanges(client);
  const changes: OpenChanges = openChanges.get(field) ?? { count: 0, held: before[field] };
  openChanges.set(field, changes);
  changes.count += 1;
  changes.wanted = value;

  hasMetLoad ||= client.isFetching({ queryKey: settingKey }) > 0;
  // An answer that is on its way still tells the old value.
  if (cached) void client.cancelQueries({ queryKey: settingKey });
  client.setQueryData<UserSetting>(settingKey, { ...before, [field]: value });

  const settle = () => {
    changes.count -= 1;
    if (changes.count === 0) {
      openChanges.delete(field);
      show(client, field, changes.held);
    }
    hasMetLoad ||= client.isFetching({ queryKey: settingKey }) > 0;
    if (openChanges.size > 0) void client.cancelQueries({ queryKey: settingKey });
    else if (hasMetLoad) {
      hasMetLoad = false;
      void client.invalidateQueries({ queryKey: settingKey });
    }
  };

  try {
    await send();
    changes.held = value;
  } finally {
    if (getOpenChanges(client) === openChanges) settle();
  }
}
