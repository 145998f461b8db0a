import { MirvoColor } from '@/ui/tokens/colors';

import type { ChatStyleOverrides } from '../engine';

export const roomStyle: ChatStyleOverrides = {
  messageBubble: {
    sent: { backgroundColor: MirvoColor.MirvoDeepPurple },
    received: { backgroundColor: MirvoColor.Gray200 },
  },
  messageText: { sent: { color: MirvoColor.White }, received: { color: MirvoColor.Black } },
  messageDate: { color: MirvoColor.BlackOp40 },
  dateSeparator: { text: { color: MirvoColor.BlackOp80 } },
  inputField: {
    container: { backgroundColor: MirvoColor.White, borderColor: MirvoColor.Gray200 },
    placeholder: { color: MirvoColor.BlackOp20 },
  },
};
