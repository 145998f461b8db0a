export { GlobalLoadingContext, GlobalLoadingProvider, useGlobalLoading } from './GlobalLoading';
export {
  InternalNotificationContext,
  InternalNotificationProvider,
  useInternalNotification,
} from './InternalNotificationProvider';
export type { InternalNotification } from './bannerQueue';
export { ModalContext, ModalProvider, useModal } from './ModalProvider';
export type { ModalOption } from './ModalProvider';
export { PopupContext, PopupProvider, usePopup } from './PopupProvider';
export type { PopupOption } from './Popup';
export { SystemAlertBodyComponent } from './SystemAlertBodyComponent';
export {
  TagNotificationContext,
  TagNotificationProvider,
  useTagNotification,
} from './TagNotificationProvider';
export type { TagNotificationOption, TagNotificationType } from './toastStage';
