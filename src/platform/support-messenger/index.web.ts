import { messengerPanel } from './panel';
import type { SupportMessenger } from './types';

let isBooted = false;
let handleShow: (() => void) | undefined;

async function show() {
  messengerPanel.set(true);
  handleShow?.();
}

/** Support chats in the phone app only. The browser shows a panel that says so. */
export const supportMessenger: SupportMessenger = {
  boot: async () => {
    isBooted = true;
  },
  isBooted: async () => isBooted,
  showMessenger: show,
  hideMessenger: async () => messengerPanel.set(false),
  openWorkflow: show,
  updateUser: async () => undefined,
  shutdown: async () => {
    isBooted = false;
    messengerPanel.set(false);
  },
  onLinkClick: () => undefined,
  onShow: (handler) => {
    handleShow = handler;
  },
};
