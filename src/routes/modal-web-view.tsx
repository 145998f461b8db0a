export { ModalCommonWebViewScreen as default } from '@/features/web-view/ModalCommonWebViewScreen';
