import { PersonLine } from '@/people/sheets/PersonLine';

import type { ChatChannel } from '../service/ChatChannel';
import { getPartnerUser } from '../service/getPartnerUser';

/** Whose chat a sheet is about. */
export function PartnerLine({ channel }: { channel: ChatChannel }) {
  const { nickname } = getPartnerUser(channel);
  return nickname ? <PersonLine nickname={nickname} /> : null;
}
