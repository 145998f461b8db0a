export type DeviceContact = {
  /** As the user or the system wrote them; an entry may lack its number. */
  phoneNumbers: readonly (string | null | undefined)[];
};

export type DeviceContacts = {
  /** Reads the present answer without a prompt. */
  isAllowed(): Promise<boolean>;
  /** Asks the user where the platform still lets the app ask, else gives the present answer. */
  requestAccess(): Promise<boolean>;
  readAll(): Promise<DeviceContact[]>;
};
