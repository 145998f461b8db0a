import type { PageStyle } from './types';

/** Rules that only a browser's page needs; a phone has none to set. */
export const stylePage = (_option: PageStyle): void => undefined;

export const setPageLanguage = (_language: string): void => undefined;
