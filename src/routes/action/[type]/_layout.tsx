export { DeeplinkLayout as default } from '@/app/deeplink/DeeplinkLayout';
