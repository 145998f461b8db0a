/**
 * The screens that nobody sees first, in the order of their features. Browsers load them together, apart
 * from the first page: a route mounts one of them with `laterScreen`.
 */
export { LoginScreen } from '@/features/login/LoginScreen';
export { CommonWebViewScreen } from '@/features/web-view/CommonWebViewScreen';
export { ExternalWebViewScreen } from '@/features/web-view/ExternalWebViewScreen';
export { ModalCommonWebViewScreen } from '@/features/web-view/ModalCommonWebViewScreen';
