import { Share } from 'react-native';

import type { Share as ShareCall } from './types';

export const share: ShareCall = async (content, options) => {
  try {
    await Share.share(content, options);
    return 'opened';
  } catch {
    return 'failed';
  }
};
