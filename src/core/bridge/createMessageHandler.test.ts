import { reportBugsnag } from '@/core/crash';

import { createMessageHandler } from './createMessageHandler';
import type { HandlerTable } from './createMessageHandler';
import { lateRequestCheck } from './lateRequestCheck';
import { checkRequestData } from './requestSchemas';

jest.mock('@/core/crash', () => ({ reportBugsnag: jest.fn() }));

type Context = { webView: { postMessage: jest.Mock } };

function createPage(handlers: Partial<HandlerTable<Context>>) {
  const postMessage = jest.fn();
  const handle = createMessageHandler(handlers as HandlerTable<Context>, {
    webView: { postMessage },
  });
  return {
    send: (message: unknown) => handle({ nativeEvent: { data: JSON.stringify(message) } }),
    answers: () => postMessage.mock.calls.flat() as string[],
  };
}

lateRequestCheck.supply(checkRequestData);
beforeEach(() => jest.mocked(reportBugsnag).mockClear());

test('answers requests as their handlers finish', async () => {
  let finish = () => {};
  const page = createPage({
    NAVIGATION_CAN_GO_BACK: () => true,
    BOTTOM_SHEET_OPEN: () => new Promise<void>((resolve) => (finish = resolve)),
  });
  const sheet = page.send({ action: 'BOTTOM_SHEET_OPEN', request_id: 7, data: {} });
  expect(await page.send({ action: 'NAVIGATION_CAN_GO_BACK', request_id: 7 })).toBe(true);
  finish();
  expect(await sheet).toBe(true);
  expect(page.answers()).toEqual([
    '{"type":"response","action":"NAVIGATION_CAN_GO_BACK","request_id":7,"data":true}',
    '{"type":"response","action":"BOTTOM_SHEET_OPEN","request_id":7}',
  ]);
});

test('what is no request is left to others, after a word to the page', async () => {
  const page = createPage({});
  expect(await page.send({ action: 'constructor', request_id: 'x' })).toBe(false);
  expect(await page.send({ key: 'share' })).toBe(false);
  expect(await page.send(null)).toBe(false);
  expect(page.answers()).toEqual([
    '{"type":"error","action":"constructor","request_id":"x","error":{"err_code":1001,"err_msg":"Not registered action. action: constructor"}}',
    '{"type":"error","error":{"err_code":1001,"err_msg":"Not registered action. action: undefined"}}',
  ]);
});

test('a failure is reported and not answered', async () => {
  const failure = new Error('no sheet');
  const page = createPage({ BOTTOM_SHEET_CLOSE: () => Promise.reject(failure) });
  expect(await page.send({ action: 'BOTTOM_SHEET_CLOSE', request_id: 1 })).toBe(true);
  expect(page.answers()).toEqual([]);
  expect(reportBugsnag).toHaveBeenCalledWith(
    expect.objectContaining({ cause: failure }),
    expect.anything(),
  );
});

test('a request that its action cannot read is refused, and reported without tokens', async () => {
  const page = createPage({ SESSION_STORE_SESSION: jest.fn() });
  const data = { accessToken: 'secret', refreshToken: 'secret', userId: 'secret' };
  expect(await page.send({ action: 'SESSION_STORE_SESSION', request_id: 1, data })).toBe(true);
  expect(page.answers()).toEqual([
    '{"type":"error","action":"SESSION_STORE_SESSION","request_id":1,"error":{"err_code":1000,"err_msg":"SESSION_STORE_SESSION can\'t read userId"}}',
  ]);
  const [[error, metadata]] = jest.mocked(reportBugsnag).mock.calls as [[Error, unknown]];
  expect(error.name).toBe('WebViewMessageError');
  expect(error.message).toContain('userId');
  expect(error.message).not.toContain('secret');
  expect(metadata).toEqual({
    values: {
      requestMessage: {
        action: 'SESSION_STORE_SESSION',
        request_id: 1,
        data: { accessToken: '', refreshToken: '', userId: 'secret' },
      },
    },
  });
});
