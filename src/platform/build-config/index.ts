export { manifestConfig as buildConfig } from './manifest';
