import { noteStandInCall } from '../standInCalls';
import type { AnalyticsClient } from './types';

export function createStandInClient(service: string): AnalyticsClient {
  const note =
    (operation: keyof AnalyticsClient) =>
    (...values: unknown[]) =>
      noteStandInCall(service, operation, ...values);
  return {
    log: note('log'),
    logPurchase: note('logPurchase'),
    sendConversion: note('sendConversion'),
    updateUserProperties: note('updateUserProperties'),
    putUserProperties: note('putUserProperties'),
    logout: note('logout'),
  };
}
