/** The numbering plans weigh too much for the first page, and few pages need them. */
export const loadPhoneNumberParser = async () =>
  (await import('libphonenumber-js/min')).parsePhoneNumberFromString;
