export { DeeplinkActionScreen as default } from '@/app/deeplink/DeeplinkActionScreen';
