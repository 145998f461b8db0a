import type { DeviceContact } from '@/platform/contacts';

/** All numbers as they are written, the last contact's first: the server counts from the front. */
export const collectPhoneNumbers = (contacts: readonly DeviceContact[]): string[] =>
  contacts
    .flatMap(({ phoneNumbers }) => phoneNumbers)
    .filter((number) => typeof number === 'string')
    .reverse();
