import { messengerPanel } from './panel';
import type { MessengerBootConfig, SupportMessenger } from './types';

type Service = typeof import('@channel.io/channel-web-sdk-loader');

/** The service's script says nothing when it can't come, as where the user blocks such scripts. */
const longestStartMs = 5000;

let isBooted = false;
/** Without it the panel tells users where to write. */
let service: Service | undefined;
let handleShow: (() => void) | undefined;

async function startService({ pluginKey, language, memberId }: MessengerBootConfig) {
  const loaded = await import('@channel.io/channel-web-sdk-loader');
  loaded.loadScript();
  await new Promise<void>((resolve, reject) => {
    const limit = setTimeout(() => reject(new Error('No answer')), longestStartMs);
    loaded.boot({ pluginKey, language, memberId, hideChannelButtonOnBoot: true }, (error) => {
      clearTimeout(limit);
      if (error) reject(new Error(String(error)));
      else resolve();
    });
  });
  loaded.clearCallbacks();
  loaded.onShowMessenger(() => handleShow?.());
  return loaded;
}

async function show(showInService: (service: Service) => void) {
  if (service) return showInService(service);
  messengerPanel.set(true);
  handleShow?.();
}

export const supportMessenger: SupportMessenger = {
  boot: async (config) => {
    service = config.pluginKey ? await startService(config).catch(() => undefined) : undefined;
    isBooted = true;
  },
  isBooted: async () => isBooted,
  showMessenger: () => show((started) => started.showMessenger()),
  hideMessenger: async () => {
    service?.hideMessenger();
    messengerPanel.set(false);
  },
  openWorkflow: (id) => show((started) => started.openWorkflow(id)),
  updateUser: async (profile) => service?.updateUser({ profile }),
  shutdown: async () => {
    service?.shutdown();
    service = undefined;
    isBooted = false;
    messengerPanel.set(false);
  },
  // The browser's messenger opens links beside the app by itself.
  onLinkClick: () => undefined,
  onShow: (handler) => {
    handleShow = handler;
  },
};
