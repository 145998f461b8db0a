import { userEvent, UserEventTarget } from '@/core/analytics';
import type { EventProperties, UserEventTargetName } from '@/core/analytics';
import { withoutTokens } from '@/core/bridge/withoutTokens';

import type { BridgeHandlers } from '../types';

const usualTargets = [UserEventTarget.AMPLITUDE, UserEventTarget.FIREBASE];

/** Names that no service has are passed over when the event goes out. */
const toTargets = (names: string[] = usualTargets) => names as UserEventTargetName[];

/** Pages hold the session's tokens, and events leave the device. */
const toProperties = (params: object = {}) => withoutTokens(params) as EventProperties;

const handlers = {
  STATISTICS_LOG: ({ data }) =>
    userEvent.log(data.eventName, toProperties(data.params), toTargets(data.targets)),
  STATISTICS_LOG_PURCHASE: ({ data }) =>
    userEvent.logPurchase(
      data.orderId,
      data.productId,
      data.price,
      data.currency,
      data.receiptDetail,
      toProperties(data.params),
      data.signature ?? '',
      toTargets(data.targets),
    ),
  STATISTICS_CONVERSION: ({ data }) => userEvent.conversion(data.code, toTargets(data.targets)),
  STATISTICS_UPDATE_USER_PROPERTIES: ({ data }) =>
    userEvent.updateUserProperties(data.userId?.toString(), toProperties(data.userProperties)),
} satisfies Partial<BridgeHandlers>;

export const useStatisticsHandler = () => handlers;
