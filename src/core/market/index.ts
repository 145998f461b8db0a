export * from './market';
export * from './useCountry';
