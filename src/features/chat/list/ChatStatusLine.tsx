import { useSession } from '@/core/session';
import { useLiquidIdentityVerification } from '@/features/account/verification';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { useLiveValue } from '../parts/useLiveValue';
import type { ChatChannel } from '../service/ChatChannel';
import { getStatusLine, isPast } from './statusLine';

const INTERVAL_MS = 300;

/** How it stands with a chat, up to the moment. */
export function ChatStatusLine({ channel }: { channel: ChatChannel }) {
  const isMan = useSession().gender === 'M';
  const { isIdentityVerified } = useLiquidIdentityVerification();
  const text = useLiveValue(
    () => getStatusLine(channel, { isMan, isIdentityVerified }),
    INTERVAL_MS,
  );
  const color = useLiveValue(
    () => (isPast(channel, { isMan }) ? MirvoColor.BlackOp20 : MirvoColor.BlackOp40),
    INTERVAL_MS,
  );
  return (
    <Typography variant="body3M" color={color} numberOfLines={1}>
      {text}
    </Typography>
  );
}
