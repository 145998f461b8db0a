import { createLines } from '@/core/createLines';
import { secureStore } from '@/platform/secure-store';
import { deviceStorage } from '@/platform/storage';

import { storeKey } from './storeKey';

const secureKeys: readonly string[] = [storeKey.accessToken, storeKey.refreshToken];

const isSecure = (key: string) => secureKeys.includes(key);

/*
 * Device storage answers at once, so its calls run in the order in which they were issued even when
 * nobody waits for them. The secure store answers later: its calls queue up behind one another.
 */
const line = createLines();
const inOrder = <T>(call: () => Promise<T>) => line('secure store', call);

async function read(key: string): Promise<string | undefined> {
  if (isSecure(key)) return (await inOrder(() => secureStore.get(key))) ?? undefined;
  return deviceStorage.get(key);
}

export async function getStoredString(key: string): Promise<string> {
  return (await read(key)) ?? '';
}

export async function setStoredString(key: string, value: string): Promise<void> {
  if (isSecure(key)) return inOrder(() => secureStore.set(key, value));
  deviceStorage.set(key, value);
}

export async function getStoredBoolean(key: string): Promise<boolean> {
  const text = await read(key);
  return text !== undefined && text !== 'false';
}

export function setStoredBoolean(key: string, value: boolean): Promise<void> {
  return setStoredString(key, String(value));
}

export async function getStoredNumber(key: string): Promise<number | undefined> {
  const text = await read(key);
  return text === undefined ? undefined : Number(text);
}

/** The caller vouches for the record's shape: the app alone writes these entries. */
export async function getStoredObject<T extends object>(key: string): Promise<T | undefined> {
  try {
    const text = await read(key);
    return text ? (JSON.parse(text) as T) : undefined;
  } catch {
    return undefined;
  }
}

export function setStoredObject(key: string, value: object): Promise<void> {
  return setStoredString(key, JSON.stringify(value));
}

export async function removeStored(key: string): Promise<void> {
  if (isSecure(key)) return inOrder(() => secureStore.remove(key));
  deviceStorage.remove(key);
}

/** Holds users' money, each under their own id, so that it waits here for them to sign in again. */
const lastingKey = storeKey.unclaimedChatRewards;

/** Empties the device store but for what lasts, whoever wrote there, and forgets both tokens. */
export async function removeAllStored(): Promise<void> {
  const tokensRemoved = Promise.all(
    secureKeys.map((key) => inOrder(() => secureStore.remove(key))),
  );
  const lasting = deviceStorage.get(lastingKey);
  deviceStorage.clear();
  if (lasting !== undefined) deviceStorage.set(lastingKey, lasting);
  await tokensRemoved;
}
