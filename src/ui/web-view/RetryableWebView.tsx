import { useState } from 'react';

import { WebView } from '@/platform/web-view';
import type { WebViewProps } from '@/platform/web-view';
import { StatusView } from '@/ui/components/StatusView';

type RetryableWebViewProps = Omit<WebViewProps, 'onError' | 'onHttpError'> & {
  /** Runs before the page is loaded once more. */
  onRetry?: () => void;
};

/** A web view that offers a retry in place of a page that can't be loaded. */
export function RetryableWebView({ onRetry, ...props }: RetryableWebViewProps) {
  const [hasFailed, setHasFailed] = useState(false);
  const [life, setLife] = useState(0);

  const fail = () => setHasFailed(true);
  const retry = () => {
    onRetry?.();
    setHasFailed(false);
  };
  /** A view whose process has ended is of no further use on Android. */
  const startAnew = () => setLife(life + 1);

  if (hasFailed) return <StatusView.NetworkError onRetry={retry} />;
  return (
    <WebView
      {...props}
      key={life}
      onError={fail}
      onHttpError={({ nativeEvent }) => nativeEvent.statusCode >= 500 && fail()}
      onContentProcessDidTerminate={startAnew}
      onRenderProcessGone={startAnew}
    />
  );
}
