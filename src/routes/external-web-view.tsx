export { ExternalWebViewScreen as default } from '@/features/web-view/ExternalWebViewScreen';
