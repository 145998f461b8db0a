import { createVolatileAtom } from '@/core/session';

export const channelTalkAtoms = {
  /** The app itself is opening the messenger, and so tells it who the user is. */
  isMessengerOpenedByUser: createVolatileAtom(false),
};
