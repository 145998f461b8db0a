import type { Language, Market as Country } from '@/core/api/records/common';

export type { Country, Language };

export const countryToLang: Record<Country, Language> = { KR: 'ko', JP: 'ja' };

export const isCountry = (text: string): text is Country => text === 'KR' || text === 'JP';
