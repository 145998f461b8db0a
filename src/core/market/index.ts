export * from './market';
export * from './useCountry';
export * from './labCountryOverride';
