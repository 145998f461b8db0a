export type Country = 'KR' | 'JP';
export type Language = 'ko' | 'ja';

export const countryToLang: Record<Country, Language> = { KR: 'ko', JP: 'ja' };
export const langToCountry: Record<Language, Country> = { ko: 'KR', ja: 'JP' };

export const isCountry = (text: string): text is Country => text === 'KR' || text === 'JP';
