import { updateInfo } from '@/platform/update-info';

import { envConfig } from './envConfig';

/** The running build's update channel; builds without the update runtime can be given one. */
export const updateChannel = updateInfo.channel ?? envConfig.UPDATE_CHANNEL;
