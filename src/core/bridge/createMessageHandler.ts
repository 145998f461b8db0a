import { reportBugsnag } from '@/core/crash';

import type { Action } from './Action';
import { InvalidRequestError } from './InvalidRequestError';
import { lateRequestCheck } from './lateRequestCheck';
import { createErrorMessage, createResponseMessage, MessageError } from './protocol';
import type { RequestMessage } from './protocol';
import type { RequestData } from './requestSchemas';
import { WebViewMessageError } from './WebViewMessageError';
import type { MessageChannel } from './WebviewBridge';
import { withoutTokens } from './withoutTokens';

export type HandlerTable<Context> = {
  [Name in Action]: (request: RequestMessage<RequestData[Name]>, context: Context) => unknown;
};

export type MessageEvent = { nativeEvent: { data: string } };

function readRequest(text: string): Partial<RequestMessage> | undefined {
  try {
    const request: unknown = JSON.parse(text);
    return typeof request === 'object' && request !== null ? request : undefined;
  } catch {
    return undefined;
  }
}

async function handle<Context>(
  handlers: HandlerTable<Context>,
  action: Action,
  request: Partial<RequestMessage>,
  context: Context,
): Promise<unknown> {
  const checkRequestData = await lateRequestCheck.getPart();
  const data = checkRequestData(action, request.data);
  const handler = handlers[action] as (request: RequestMessage, context: Context) => unknown;
  return handler({ ...request, action, data }, context);
}

/**
 * Answers the requests of one web view. The handler tells whether a message was a request; others are
 * publications.
 */
export const createMessageHandler =
  <Context extends { webView: MessageChannel }>(
    handlers: HandlerTable<Context>,
    context: Context,
  ) =>
  async ({ nativeEvent }: MessageEvent): Promise<boolean> => {
    const request = readRequest(nativeEvent.data);
    if (!request) return false;
    const { action, request_id } = request;
    const post = (message: object) => context.webView.postMessage(JSON.stringify(message));
    const refuse = (err_code: number, err_msg: string) => {
      try {
        post(createErrorMessage(action, request_id, { err_code, err_msg }));
      } catch {
        // The page has gone and needs no answer.
      }
    };

    if (typeof action !== 'string' || !Object.hasOwn(handlers, action)) {
      refuse(MessageError.NOT_REGISTERED_ACTION, `Not registered action. action: ${action}`);
      return false;
    }

    try {
      const result = await handle(handlers, action as Action, request, context);
      post(createResponseMessage(action, request_id, result));
    } catch (error) {
      if (error instanceof InvalidRequestError) refuse(MessageError.INVALID_REQUEST, error.message);
      reportBugsnag(new WebViewMessageError(error), {
        values: { requestMessage: withoutTokens(request) },
      });
    }
    return true;
  };
