import { createContext, useContext, type PropsWithChildren } from 'react';

import { MirvoColor } from '@/ui/tokens/colors';
import type { ColorInput, ColorToken } from '@/ui/tokens/colorToken';

import { isRecord } from '../client/text';

type Color = Exclude<ColorInput, ColorToken>;

type Ink = { color: Color; fontSize: number };
type Lettering = Ink & { lineHeight: number };

type ChatStyle = {
  messageBubble: { sent: { backgroundColor: Color }; received: { backgroundColor: Color } };
  messageText: { sent: Lettering; received: Lettering };
  messageDate: Ink;
  dateSeparator: { text: Ink };
  inputField: {
    container: { backgroundColor: Color; borderColor: Color };
    text: Ink;
    placeholder: Ink;
    sendButtonIcon: Ink;
    sendButtonIconActive: Ink;
  };
  noticeContainer: { backgroundColor: Color };
  noticeDescription: Lettering;
  noticeButton: { text: Lettering; backgroundColor: Color };
};

type DeepPartial<T> = { [K in keyof T]?: T[K] extends object ? DeepPartial<T[K]> : T[K] };

export type ChatStyleOverrides = DeepPartial<ChatStyle>;

const SENT_BLUE = '#4B9CFF';
const TIME_GREY = '#8E8E8E';

const bodyText = (color: Color): Lettering => ({ color, fontSize: 14, lineHeight: 20 });

export const defaultChatStyle: ChatStyle = {
  messageBubble: {
    sent: { backgroundColor: SENT_BLUE },
    received: { backgroundColor: MirvoColor.Gray200 },
  },
  messageText: { sent: bodyText(MirvoColor.White), received: bodyText(MirvoColor.Black) },
  messageDate: { color: TIME_GREY, fontSize: 12 },
  dateSeparator: { text: { color: TIME_GREY, fontSize: 12 } },
  inputField: {
    container: { backgroundColor: MirvoColor.White, borderColor: MirvoColor.Gray200 },
    text: { color: MirvoColor.Black, fontSize: 16 },
    placeholder: { color: MirvoColor.Gray400, fontSize: 16 },
    sendButtonIcon: { color: MirvoColor.Gray400, fontSize: 24 },
    sendButtonIconActive: { color: SENT_BLUE, fontSize: 24 },
  },
  noticeContainer: { backgroundColor: MirvoColor.Gray200 },
  noticeDescription: bodyText(MirvoColor.Gray600),
  noticeButton: { text: bodyText(MirvoColor.White), backgroundColor: SENT_BLUE },
};

/** Lays the overrides over the defaults key by key; even an empty value replaces its default. */
function mergeStyle<T extends object>(defaults: T, overrides: DeepPartial<T>): T {
  const merged = { ...defaults } as Record<string, unknown>;
  for (const [key, value] of Object.entries(overrides)) {
    const base = merged[key];
    merged[key] = isRecord(value) && isRecord(base) ? mergeStyle(base, value) : value;
  }
  return merged as T;
}

const ChatStyleContext = createContext(defaultChatStyle);

type ChatStyleProviderProps = PropsWithChildren<{ value?: ChatStyleOverrides }>;

/** Gives the chat inside it colours of its own. */
export const ChatStyleProvider = ({ value = {}, children }: ChatStyleProviderProps) => (
  <ChatStyleContext value={mergeStyle(defaultChatStyle, value)}>{children}</ChatStyleContext>
);

export const useChatStyle = () => useContext(ChatStyleContext);
