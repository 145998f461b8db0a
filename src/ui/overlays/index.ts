export { GlobalLoadingContext, GlobalLoadingProvider, useGlobalLoading } from './GlobalLoading';
export { PopupContext, PopupProvider, usePopup } from './PopupProvider';
export type { PopupOption } from './Popup';
export { SystemAlertBodyComponent } from './SystemAlertBodyComponent';
export {
  TagNotificationContext,
  TagNotificationProvider,
  useTagNotification,
} from './TagNotificationProvider';
export type { TagNotificationOption, TagNotificationType } from './toastStage';
