/** Which events a chat has already given; kept on the device for each channel. */
export type SentMessageEvents = { firstMessageSent: boolean; tenthMessageSent: boolean };

export const nothingSent: SentMessageEvents = { firstMessageSent: false, tenthMessageSent: false };

const milestones = [
  { count: 1, flag: 'firstMessageSent', event: 'send_first_message' },
  { count: 10, flag: 'tenthMessageSent', event: 'send_tenth_message' },
] as const;

/** Beyond the last milestone a chat has no event left to give. */
export const LAST_MILESTONE = 10;

/** The event that a count of my messages stands for, unless the chat has given it before. */
export function chooseMessageEvent(name: string, count: number, sent: SentMessageEvents) {
  if (name !== 'send_message') return undefined;
  const reached = milestones.find(({ count: at, flag }) => at === count && !sent[flag]);
  return reached && { event: reached.event, sent: { ...sent, [reached.flag]: true } };
}
