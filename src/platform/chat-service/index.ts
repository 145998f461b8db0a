import { createHostedChatService } from './hosted';
import { createLocalChatService } from './local';
import type { LocalServiceOptions } from './local';
import { silentChatService } from './silent';
import type { ChatService } from './types';

export type ChatServiceOptions = Partial<LocalServiceOptions>;

/**
 * The hosted service of an application; without one the service of the local server, where a build
 * names it; else one that stays silent.
 */
export function createChatService(
  applicationId: string,
  { url, calls, getAccessToken }: ChatServiceOptions = {},
): ChatService {
  if (applicationId) return createHostedChatService(applicationId, getAccessToken);
  return url && calls ? createLocalChatService({ url, calls, getAccessToken }) : silentChatService;
}
