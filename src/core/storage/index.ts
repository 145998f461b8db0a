export * from './storedValues';
export { storeKey } from './storeKey';
