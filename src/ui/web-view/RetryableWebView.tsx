import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { WebView } from '@/platform/web-view';
import type { PageEvent, WebViewProps } from '@/platform/web-view';
import { ActivitySpinner } from '@/ui/components/ActivitySpinner';
import { StatusView } from '@/ui/components/StatusView';

type RetryableWebViewProps = Omit<WebViewProps, 'onError' | 'onHttpError'> & {
  /** Runs before the page is loaded once more. */
  onRetry?: () => void;
};

/** A web view with a spinner until its first page is there, and a retry when it can't be had. */
export function RetryableWebView({
  startInLoadingState = true,
  onRetry,
  onLoadEnd,
  ...props
}: RetryableWebViewProps) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const [life, setLife] = useState(0);

  const fail = (event: PageEvent) => {
    setState('failed');
    onLoadEnd?.(event);
  };
  const retry = () => {
    onRetry?.();
    setState('loading');
  };
  /** A view whose process has ended is of no further use on Android. */
  const startAnew = () => setLife(life + 1);

  if (state === 'failed') return <StatusView.NetworkError onRetry={retry} />;
  return (
    <>
      <WebView
        {...props}
        key={life}
        onLoadEnd={(event) => {
          setState((present) => (present === 'loading' ? 'shown' : present));
          onLoadEnd?.(event);
        }}
        onError={fail}
        onHttpError={(event) => event.nativeEvent.statusCode >= 500 && fail(event)}
        onContentProcessDidTerminate={startAnew}
        onRenderProcessGone={startAnew}
      />
      {startInLoadingState && state === 'loading' && (
        <View style={styles.spinner}>
          <ActivitySpinner />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  spinner: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
