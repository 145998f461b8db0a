import { silentChatService } from './silent';
import type { ChatService } from './types';

export type LocalServiceOptions = {
  url: string;
  calls: {
    get: <Answer>(path: string) => Promise<Answer>;
    post: <Answer>(path: string, body?: unknown) => Promise<Answer>;
  };
};

export const createLocalChatService = (_options: LocalServiceOptions): ChatService =>
  silentChatService;
