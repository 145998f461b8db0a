import type { Device } from './types';

// Without the app's prefix: signing out removes all that carries it.
const idKey = 'installation.id';

/** `crypto.randomUUID` is missing on pages served without encryption. */
function createId(): string {
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  const id = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  localStorage.setItem(idKey, id);
  return id;
}

export const device: Device = { installationId: localStorage.getItem(idKey) ?? createId() };
