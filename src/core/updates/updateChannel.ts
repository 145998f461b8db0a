import { envConfig } from '@/core/config/envConfig';
import { updateRuntime } from '@/platform/updates';

const labels: Partial<Record<string, string>> = {
  development: 'Dev',
  preview: 'Prev',
  production: 'Prod',
};

const labChannels: readonly (string | undefined)[] = ['development', 'preview'];

/** Builds without an update runtime, the browser's among them, take their channel from the configuration. */
export const getUpdateChannel = () => updateRuntime.channel ?? envConfig.UPDATE_CHANNEL;

export const getUpdateChannelLabel = () => labels[getUpdateChannel() ?? ''] ?? 'Local';

/** Developer screens and overrides exist in development and preview builds only. */
export const isLabEnabled = () => labChannels.includes(getUpdateChannel());
