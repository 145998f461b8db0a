import type { HandlerTable } from '@/core/bridge/createMessageHandler';
import type { BridgeHandlerContext } from '@/ui/web-view/BridgeContext';

/** Do what a page asks for. The result, or what it resolves to, is the page's answer. */
export type BridgeHandlers = HandlerTable<BridgeHandlerContext>;
