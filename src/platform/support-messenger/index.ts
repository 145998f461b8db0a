import type { ChannelIO as ChannelService } from 'react-native-channel-plugin';

import type { LinkHandler, SupportMessenger } from './types';

type Service = typeof ChannelService;

let service: Promise<Service> | undefined;
let handleLinkClick: LinkHandler | undefined;
let handleShow: (() => void) | undefined;

async function load(): Promise<Service> {
  const { ChannelIO } = await import('react-native-channel-plugin');
  ChannelIO.onUrlClicked((url, next) => (handleLinkClick ? handleLinkClick(url, next) : next()));
  ChannelIO.onShowMessenger(() => handleShow?.());
  return ChannelIO;
}

/** Few users ever write to support, so the service is loaded for the first who does. */
const getService = () => (service ??= load());

export const supportMessenger: SupportMessenger = {
  boot: async (config) => {
    const { status } = await (await getService()).boot(config);
    if (status !== 'SUCCESS') throw new Error(`The support messenger did not start: ${status}`);
  },
  isBooted: async () => service !== undefined && (await service).isBooted(),
  showMessenger: async () => (await getService()).showMessenger(),
  hideMessenger: async () => (await getService()).hideMessenger(),
  openWorkflow: async (id) => (await getService()).openWorkflow(id),
  updateUser: async (profile) => void (await (await getService()).updateUser({ profile })),
  shutdown: async () => (await service)?.shutdown(),
  onLinkClick: (handler) => {
    handleLinkClick = handler;
  },
  onShow: (handler) => {
    handleShow = handler;
  },
};
