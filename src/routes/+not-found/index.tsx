export { NotFoundScreen as default } from '@/app/deeplink/NotFoundScreen';
