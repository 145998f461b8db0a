import { useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';

import { reportBugsnag } from '@/core/crash';
import { createLines } from '@/core/createLines';
import { followStoredUser } from '@/core/session';
import { useTagNotification } from '@/ui/overlays';

import type { ChatChannel, MessagePage } from '../../service/ChatChannel';
import type { ChatMessage } from '../../service/chatMessage';
import { addMessage } from '../messages/messagePages';
import { useChatRoom } from '../state/useChatRoom';
import { findUnsent, isSending, keepUnsent, removeUnsent, showAsSending } from './unsentMessages';
import type { UnsentMessage } from './unsentMessages';

/** Devices and the service don't agree on the time to the minute. */
const CLOCK_SLACK_MS = 3600_000;

/** Looks through all that was written since, which may fill many pages. */
async function findSentMessage(
  channel: ChatChannel,
  { requestId, writtenAt }: UnsentMessage,
): Promise<ChatMessage | undefined> {
  let page: MessagePage | undefined = await channel.loadMessages();
  while (page) {
    const found = page.messages.find((sent) => sent.requestId === requestId);
    const oldest = page.messages.at(-1);
    if (found || !oldest || oldest.createdAt < writtenAt - CLOCK_SLACK_MS) return found;
    page = await page.loadOlder?.();
  }
  return undefined;
}

const drawRequestId = () => `${Date.now()}-${Math.random().toString(36).slice(2)}`;

/** The messages under way in a chat wait for one another, so that all arrive in order. */
const inOrder = createLines();

/** Sends what the user writes. Never fails: what isn't sent is kept, and the user told so. */
export function useSendMessage() {
  const { t } = useTranslation();
  const { channel, channelUrl, isDisconnected } = useChatRoom();
  const { open } = useTagNotification();
  const cache = useQueryClient();

  const tellOfFailure = (error: unknown) => {
    const failure = error instanceof Error ? error : new Error(String(error));
    failure.name = 'ChatSendError';
    reportBugsnag(failure, { values: { channelUrl, isDisconnected } });
    open({ type: 'negative', message: t('메시지 전송에 실패했습니다. 다시 시도해주세요..t') });
  };

  /** `deliver` gives the message as the service has it; from then on the room shows that one. */
  const send = async ({ requestId }: UnsentMessage, deliver: () => Promise<ChatMessage>) => {
    if (isSending(requestId)) return;
    /** Not once its user has signed out, or the history has shown that only an answer was lost. */
    const isUnsent = () => findUnsent(channelUrl, requestId) !== undefined;
    try {
      await showAsSending(requestId, () =>
        inOrder(channelUrl, async () => {
          if (!isUnsent()) return;
          addMessage(cache, channelUrl, await deliver());
          removeUnsent(channelUrl, [requestId]);
        }),
      );
    } catch (error) {
      if (isUnsent()) tellOfFailure(error);
    }
  };

  return {
    /** Sends the text as it is. */
    sendMessage: async (text: string) => {
      if (!text) return;
      // Device and service would take it from a user who has signed out in another window.
      await followStoredUser();
      const message = { requestId: drawRequestId(), text, writtenAt: Date.now() };
      keepUnsent(channelUrl, message);
      if (channel) await send(message, () => channel.sendMessage(message));
    },
    sendAgain: async (requestId: string) => {
      await followStoredUser();
      const message = findUnsent(channelUrl, requestId);
      if (!message || !channel) return;
      // The service may have taken it, and only the answer been lost.
      await send(
        message,
        async () =>
          (await findSentMessage(channel, message)) ?? (await channel.sendMessage(message)),
      );
    },
    throwAway: (requestId: string) => removeUnsent(channelUrl, [requestId]),
  };
}
