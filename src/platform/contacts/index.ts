import { Contact, ContactField, getPermissionsAsync, requestPermissionsAsync } from 'expo-contacts';

import type { DeviceContacts } from './types';

export const deviceContacts: DeviceContacts = {
  isAllowed: async () => (await getPermissionsAsync()).granted,
  requestAccess: async () => (await requestPermissionsAsync()).granted,
  async readAll() {
    const contacts = await Contact.getAllDetails([ContactField.PHONES]);
    return contacts.map(({ phones }) => ({ phoneNumbers: phones.map(({ number }) => number) }));
  },
};

export type { DeviceContact, DeviceContacts } from './types';
