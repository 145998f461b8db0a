import { createStandInClient } from '../analytics/createStandInClient';
import type { AnalyticsClient } from '../analytics/types';

export const connectFirebaseAnalytics = async (): Promise<AnalyticsClient> =>
  createStandInClient('firebase');
