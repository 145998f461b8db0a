import type { ShareContent, ShareOptions } from 'react-native';

/**
 * Opens the system's share sheet. Tells whether something was opened: without a sheet of its own a browser
 * has the text copied instead.
 */
export type Share = (
  content: ShareContent,
  options?: ShareOptions,
) => Promise<'opened' | 'copied' | 'failed'>;
