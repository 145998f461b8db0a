import type { AnalyticsClient } from '@/platform/analytics/types';

import type { AnalyticsClients } from './createUserEvent';

const quiet: AnalyticsClient = {
  log: () => undefined,
  logPurchase: () => undefined,
  sendConversion: () => undefined,
  updateUserProperties: () => undefined,
  putUserProperties: () => undefined,
  logout: () => undefined,
};

export const analyticsClients: AnalyticsClients = {
  amplitude: quiet,
  firebase: quiet,
  braze: quiet,
  singular: quiet,
};
