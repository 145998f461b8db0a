import { withinAttribute } from '@/platform/web-view/withinAttribute';

import type { LiquidEkycStartParams } from './startParams';

type IdentityService = { scriptUrl?: string; apiUrl?: string; key?: string };

/** A value written into a script; no text in it can end the script. */
const literal = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/** A page around the identity service's own script, which opens an application for the user. */
export const createEkycPage = (
  { scriptUrl = '', apiUrl = '', key = '' }: IdentityService,
  params: LiquidEkycStartParams,
): string => `<!DOCTYPE html>
<html lang="ja">
  <head>
    <meta charset="UTF-8">
    <meta http-equiv="X-UA-Compatible" content="IE=edge">
    <meta name="viewport" content="width=device-width, initial-scale=1.0">
    <title>本人確認</title>
    <script src="${withinAttribute(scriptUrl)}"></script>
  </head>
  <body></body>
  <script>
    (async function () {
      const tell = (message) => window.ReactNativeWebView.postMessage(JSON.stringify(message));
      try {
        LIQUIDEKYC.API_ENDPOINT = ${literal(apiUrl)};
        LIQUIDEKYC.KEY = ${literal(key)};
        if (LIQUIDEKYC.isSupportedBrowser && !LIQUIDEKYC.isSupportedBrowser()) {
          tell({ type: 'unsupported' });
          return;
        }
        const result = await LIQUIDEKYC.startKYC(${literal(params)});
        tell({ ...result, type: 'success' });
      } catch (error) {
        tell({ type: 'error', message: String((error && error.message) || error) });
      }
    })();
  </script>
</html>`;
