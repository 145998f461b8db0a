import { useRef, useState } from 'react';

import { useConfig } from '@/core/config/useConfig';
import { safeRouter } from '@/core/navigation/safeRouter';
import type { WebViewHandle } from '@/platform/web-view';
import { Stack } from '@/ui/components/Stack';
import { StatusView } from '@/ui/components/StatusView';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';

import { MirvoWebPaymentWebView } from './MirvoWebPaymentWebView';

/** Biscuits bought on the web. Going back first leaves the pages that the user has opened there. */
export function StoreWebPaymentScreen() {
  const { paymentWebUrl } = useConfig();
  const webView = useRef<WebViewHandle>(null);
  const [canGoBack, setCanGoBack] = useState(false);

  /** False when there is no page to go back to; a page that failed has taken its view away. */
  const goBackInPage = () => {
    if (!canGoBack || !webView.current) return false;
    webView.current.goBack();
    return true;
  };
  useFocusedBackHandler(goBackInPage);

  return (
    <Stack.View
      backButtonType="back"
      onPressBack={() => {
        if (!goBackInPage()) safeRouter.back();
      }}
    >
      {paymentWebUrl ? (
        <MirvoWebPaymentWebView
          ref={webView}
          source={{ uri: paymentWebUrl }}
          onCanGoBackChange={setCanGoBack}
        />
      ) : (
        <StatusView.NetworkError />
      )}
    </Stack.View>
  );
}
