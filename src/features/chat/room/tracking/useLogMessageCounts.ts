import { useRef } from 'react';

import { userEvent, UserEventTarget } from '@/core/analytics';
import { createProfileEventProperties } from '@/core/match/createProfileEventProperties';
import { getStoredObject, removeStored, setStoredObject, storeKey } from '@/core/storage';

import type { ChatProfile } from '../../cache/useChatProfiles';
import {
  chooseMessageEvent,
  LAST_MILESTONE,
  nothingSent,
  type SentMessageEvents,
} from './messageEvents';

type LogCount = (
  name: 'send_message' | 'receive_message',
  count: number,
  chat: { channelUrl: string; chatProfile: ChatProfile },
) => Promise<void>;

const { AMPLITUDE, BRAZE } = UserEventTarget;

/** Logs the first and the tenth message that the user writes in a chat, once on each device. */
export function useLogMessageCounts(): LogCount {
  const hasForgotten = useRef(false);
  const lastReport = useRef<Promise<void>>(undefined);

  const take: LogCount = async (name, count, { channelUrl, chatProfile }) => {
    const key = storeKey.chatMessageEventSent(channelUrl);
    try {
      if (count > LAST_MILESTONE && !hasForgotten.current) {
        hasForgotten.current = true;
        await removeStored(key);
        return;
      }
      const sent = (await getStoredObject<SentMessageEvents>(key)) ?? nothingSent;
      const chosen = chooseMessageEvent(name, count, sent);
      if (!chosen) return;
      userEvent.log(
        chosen.event,
        { source: 'send_like', ...createProfileEventProperties(chatProfile) },
        [AMPLITUDE, BRAZE],
      );
      await setStoredObject(key, chosen.sent);
    } catch {
      // Without the device's storage an event may be logged again.
    }
  };

  // The same count comes several times in a row: each waits for what the last has noted.
  return async (...report) => {
    const earlier = lastReport.current;
    lastReport.current = (async () => {
      await earlier;
      await take(...report);
    })();
    await lastReport.current;
  };
}
