import { useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import { WebView as PackageWebView } from 'react-native-webview';

import { createMessageScript, limitToOrigins } from './trustedScript';
import type { WebViewProps } from './types';

const messageTarget = Platform.OS === 'android' ? 'document' : 'window';

export function WebView({
  ref,
  trustedOrigins = [],
  injectedJavaScriptBeforeContentLoaded: script,
  ...props
}: WebViewProps) {
  const view = useRef<PackageWebView>(null);

  useImperativeHandle(
    ref,
    () => ({
      reload: () => view.current?.reload(),
      requestFocus: () => view.current?.requestFocus(),
      goBack: () => view.current?.goBack(),
      postMessage: (text) =>
        view.current?.injectJavaScript(
          limitToOrigins(createMessageScript(text, messageTarget), trustedOrigins),
        ),
    }),
    [trustedOrigins],
  );

  return (
    <PackageWebView
      {...props}
      ref={view}
      injectedJavaScriptBeforeContentLoaded={script && limitToOrigins(script, trustedOrigins)}
    />
  );
}

export type { PageEvent, PageSource, WebViewHandle, WebViewProps } from './types';
