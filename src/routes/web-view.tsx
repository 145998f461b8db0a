export { CommonWebViewScreen as default } from '@/features/web-view/CommonWebViewScreen';
