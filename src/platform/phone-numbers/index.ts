import { parsePhoneNumberFromString } from 'libphonenumber-js/min';

/** Knows the numbering plans of all countries. */
export const loadPhoneNumberParser = async () => parsePhoneNumberFromString;
