import type { BridgeHandlers } from '../types';

/** Pages tell of failed calls and show them themselves. */
const handlers = { NETWORK_ERROR_CAPTURED: () => undefined } satisfies Partial<BridgeHandlers>;

export const useNetworkErrorCapturedHandler = () => handlers;
