import type { BridgeHandlers } from '../types';

/** What pages write for their developers stays in the page. */
const handlers = { LOGGER_DEBUG: () => undefined } satisfies Partial<BridgeHandlers>;

export const useLoggerHandler = () => handlers;
