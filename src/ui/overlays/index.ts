export { GlobalLoadingProvider, useGlobalLoading } from './GlobalLoading';
export {
  InternalNotificationProvider,
  useInternalNotification,
} from './InternalNotificationProvider';
export { ModalProvider, useModal } from './ModalProvider';
export type { ModalOption } from './ModalProvider';
export { PopupContext, PopupProvider, usePopup } from './PopupProvider';
export { SystemAlertBodyComponent } from './SystemAlertBodyComponent';
export {
  TagNotificationContext,
  TagNotificationProvider,
  useTagNotification,
} from './TagNotificationProvider';
export type { TagNotificationOption, TagNotificationType } from './toastStage';
