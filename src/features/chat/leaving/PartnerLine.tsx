import { PersonLine } from '@/people/sheets/PersonLine';

import type { ChatChannel } from '../service/ChatChannel';

/** Whose chat a sheet is about. */
export function PartnerLine({ channel }: { channel: ChatChannel }) {
  const { nickname } = channel.partner;
  return nickname ? <PersonLine nickname={nickname} /> : null;
}
