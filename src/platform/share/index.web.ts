import { copyText } from '@/platform/clipboard';

import type { Share } from './types';

const wasDismissed = (error: unknown) => error instanceof Error && error.name === 'AbortError';

export const share: Share = async (content) => {
  const { title } = content;
  const text = 'message' in content ? content.message : undefined;
  const url = 'url' in content ? content.url : undefined;
  try {
    await navigator.share({ title, text, url });
    return 'opened';
  } catch (error) {
    if (wasDismissed(error)) return 'opened';
  }
  return (await copyText([text, url].filter(Boolean).join('\n'))) ? 'copied' : 'failed';
};
