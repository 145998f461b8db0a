import type { EventProperties, EventValue } from './types';

const isList = (value: EventProperties[string]): value is readonly EventValue[] =>
  Array.isArray(value);

/** For services that take no lists: each becomes one text. Absent values are left out. */
export function flattenProperties(properties: EventProperties = {}) {
  const flat: Record<string, string | number | boolean | null> = {};
  for (const [name, value] of Object.entries(properties)) {
    if (value !== undefined) flat[name] = isList(value) ? value.join(',') : value;
  }
  return flat;
}
