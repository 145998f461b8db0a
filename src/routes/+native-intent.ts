export { redirectSystemPath } from '@/app/deeplink/redirectSystemPath';
