import { supportMessenger } from '@/platform/support-messenger';
import type { MessengerBootConfig, MessengerProfile } from '@/platform/support-messenger/types';

import type { ChannelTalkApis } from './createDefaultChannelTalkApis';

export type ChannelTalkBootConfig = Omit<MessengerBootConfig, 'memberId'>;

export type ChannelTalkGlobal = {
  bootConfig: ChannelTalkBootConfig;
  channelTalkApis: ChannelTalkApis;
};

/** An absent value would erase what the messenger knows. No phone answers to +82 77. */
const isSent = (field: [string, MessengerProfile[string]]): field is [string, string | number] => {
  const [name, value] = field;
  return value !== undefined && !(name === 'mobileNumber' && String(value).startsWith('+8277'));
};

/** The support messenger starts when somebody first opens it, for the user of that moment. */
export function createMessenger({ bootConfig, channelTalkApis }: ChannelTalkGlobal) {
  const boot = (memberId?: number) =>
    supportMessenger.boot({ ...bootConfig, memberId: memberId ? String(memberId) : undefined });

  async function bootIfNotBooted(memberId?: number) {
    if (!(await supportMessenger.isBooted())) await boot(memberId);
  }

  /** Answers whether there was a messenger to start again. */
  async function rebootIfBooted(memberId?: number): Promise<boolean> {
    if (!(await supportMessenger.isBooted())) return false;
    await boot(memberId);
    return true;
  }

  async function showMessenger(memberId?: number) {
    await bootIfNotBooted(memberId);
    await supportMessenger.showMessenger();
  }

  async function showWorkflow(workflowId: string, memberId?: number) {
    await bootIfNotBooted(memberId);
    await supportMessenger.openWorkflow(workflowId);
  }

  async function updateUser(profile: MessengerProfile) {
    if (!(await supportMessenger.isBooted())) throw new Error('ChannelIO is not booted');
    await supportMessenger.updateUser(Object.fromEntries(Object.entries(profile).filter(isSent)));
  }

  /** What the user has paid takes a call of its own and follows later. */
  async function updateLazyUserData() {
    const { purchaseCount, purchaseAmount } = (await channelTalkApis.getCxInformation()).data;
    await updateUser({ paymentCount: purchaseCount, paymentAmount: purchaseAmount });
  }

  return {
    bootIfNotBooted,
    rebootIfBooted,
    showMessenger,
    showWorkflow,
    updateUser,
    updateLazyUserData,
  };
}
