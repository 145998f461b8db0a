import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useId, useImperativeHandle, useRef, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { createDeviceRecordScript } from '@/core/bridge/deviceRecord';
import { decideNavigation, listTrustedOrigins, resolveAddress } from '@/core/bridge/pageAddress';
import { createPageHeaders } from '@/core/bridge/pageHeaders';
import { readPageMessage } from '@/core/bridge/readPageMessage';
import { WebviewBridge } from '@/core/bridge/WebviewBridge';
import { WebViewMessageError } from '@/core/bridge/WebViewMessageError';
import { envConfig } from '@/core/config/envConfig';
import { useConfig } from '@/core/config/useConfig';
import { reportBugsnag } from '@/core/crash';
import { safeRouter } from '@/core/navigation/safeRouter';
import { useSession } from '@/core/session';
import { deviceLinking } from '@/platform/linking';
import type { PageEvent, WebViewHandle, WebViewProps } from '@/platform/web-view';
import { useIsFocused } from '@/ui/hooks/useIsFocused';
import { useWhenInFront } from '@/ui/hooks/useWhenInFront';
import { useBottomSheet } from '@/ui/sheets';

import { useBridge } from './BridgeContext';
import { RetryableWebView } from './RetryableWebView';
import { useHeldRemoval } from './useHeldRemoval';

const REISSUE_MS = 500;

type MessageEvent = PageEvent<{ data: string }>;

type CommonWebViewProps = Omit<
  WebViewProps,
  'trustedOrigins' | 'onMessage' | 'onError' | 'onHttpError' | 'onShouldStartLoadWithRequest'
> & {
  /** Is loaded in place of the source's address. */
  overrideUrl?: string;
  /** Called at every start of a page: what the owner subscribes then replaces what it had before. */
  onInitializeWebBridge?: (bridge: WebviewBridge) => void;
  /** True when the owner has dealt with the message. */
  onMessage?: (event: MessageEvent) => unknown;
};

/** Shows a page with the user's session, if it is one of the app's own. Others are just shown. */
export function CommonWebView(props: CommonWebViewProps) {
  const { customHeader } = useConfig();
  return 'device-identification' in customHeader ? <SessionWebView {...props} /> : null;
}

function SessionWebView({
  ref,
  source,
  overrideUrl,
  style,
  onInitializeWebBridge,
  onLoadStart,
  onMessage,
  ...props
}: CommonWebViewProps) {
  const config = useConfig();
  const { state, accessToken, refreshToken, storeSession } = useSession();
  const { createMessageHandler } = useBridge();
  const bottomSheet = useBottomSheet();
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const whenInFront = useWhenInFront();
  const isHidden = useHeldRemoval();
  const id = useId();
  const webView = useRef<WebViewHandle>(null);
  const [bridge] = useState(() => new WebviewBridge());
  const [firstAccessToken] = useState(accessToken);
  const trustedOrigins = listTrustedOrigins(config.webUrl, envConfig.TRUSTED_WEB_ORIGINS);

  /** Headers belong to one load: a page must not start over because the tokens have been renewed. */
  const createPage = (address: string) => ({
    uri: address,
    headers: createPageHeaders({
      address,
      trustedOrigins,
      ownHeaders: source.headers,
      config,
      session: { accessToken: firstAccessToken, refreshToken },
    }),
  });
  const start = overrideUrl ?? resolveAddress(source.uri, config.webUrl);
  const [{ page, ...load }, setLoad] = useState(() => ({ start, page: createPage(start) }));
  const open = (address: string) => setLoad({ start, page: createPage(address) });
  if (load.start !== start) open(start);

  const [nextAddress, setNextAddress] = useState<string>();
  const openNext = useEffectEvent((address: string) => {
    setNextAddress(undefined);
    open(address);
  });
  useEffect(() => {
    if (nextAddress === undefined) return;
    const timer = setTimeout(() => openNext(nextAddress), REISSUE_MS);
    return () => clearTimeout(timer);
  }, [nextAddress]);

  useImperativeHandle<WebViewHandle | null, WebViewHandle | null>(ref, () => webView.current);

  useEffect(() => {
    if (isFocused) webView.current?.requestFocus();
  }, [isFocused]);

  useEffect(() => {
    const turn = setTimeout(() =>
      bridge.publish('onUpdateSession', undefined, { state, accessToken, refreshToken }),
    );
    return () => clearTimeout(turn);
  }, [bridge, state, accessToken, refreshToken]);

  const handleLoadStart = (event: PageEvent) => {
    if (webView.current) {
      bridge.init({ webView: webView.current });
      bridge.subscribe('openInAppBrowser', undefined, (data) => {
        const { url } = { ...(data as { url?: unknown } | undefined) };
        if (typeof url === 'string') void deviceLinking.openUrl(url);
      });
      onInitializeWebBridge?.(bridge);
    }
    onLoadStart?.(event);
  };

  const decideLoad = (request: { url: string; isTopFrame?: boolean }): boolean => {
    const decision = decideNavigation(request, page.uri);
    if (decision === 'loadAnew') setNextAddress(request.url);
    if (decision === 'openOutside') void deviceLinking.openUrl(request.url);
    return decision === 'proceed';
  };

  const handleMessage = async (event: MessageEvent) => {
    const message = readPageMessage(event.nativeEvent, trustedOrigins);
    if (!message) return;
    if (message.type === 'tokens') return storeSession(message.tokens);
    if (onMessage?.(event)) return;
    if (createMessageHandler && webView.current) {
      const answer = createMessageHandler({
        id,
        webView: webView.current,
        navigation: {
          ...safeRouter,
          setOptions: navigation.setOptions,
          dispatch: navigation.dispatch,
        },
        whenInFront,
        bottomSheet,
      });
      if (await answer(event)) return;
    }
    bridge.process(event.nativeEvent);
  };

  return (
    <RetryableWebView
      textZoom={100}
      originWhitelist={['*']}
      injectedJavaScriptBeforeContentLoaded={createDeviceRecordScript({
        appVersion: config.appVersion,
        safeAreaInsets: insets,
        platform: { os: Platform.OS, version: Platform.Version },
        customHeader: config.customHeader,
      })}
      {...props}
      ref={webView}
      source={page}
      trustedOrigins={trustedOrigins}
      style={[styles.view, style, isHidden && styles.hidden]}
      onRetry={() => open(page.uri)}
      onLoadStart={handleLoadStart}
      onShouldStartLoadWithRequest={decideLoad}
      onMessage={(event) => {
        handleMessage(event).catch((error: unknown) =>
          reportBugsnag(new WebViewMessageError(error)),
        );
      }}
    />
  );
}

const styles = StyleSheet.create({ view: { flex: 1 }, hidden: { display: 'none' } });
