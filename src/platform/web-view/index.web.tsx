import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';

import { createFrameDocument, keepCookiesInPage, pageEvents } from './createFrameDocument';
import { fetchPage } from './fetchPage';
import type { FetchedPage } from './fetchPage';
import type { PageSource, WebViewProps } from './types';

/** All that a page needs, but not leading the whole browser window away. */
const permissions =
  'allow-scripts allow-same-origin allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox';

type Visit = {
  given: string;
  source: PageSource;
  /** Where the pages before this one came from, the last at the end. */
  past: readonly PageSource[];
};
type ShownPage = {
  address: string;
  frameId: number;
  /** Made once for each load, as a frame starts over with every other document. Strangers' pages have none. */
  srcDoc?: string;
};

/** Numbers frames, so that each page gets a new one and leaves no trace in the browser's history. */
let frameCount = 0;

const withoutHash = (address: string) => address.split('#', 1)[0];

/**
 * Pages of the trusted origins are fetched with their headers and shown as documents of the app's own
 * origin, so that they can talk to the app. All others stand in a frame that is closed to both sides.
 */
export function WebView({
  ref,
  source,
  style,
  trustedOrigins = [],
  injectedJavaScriptBeforeContentLoaded: script = '',
  incognito = false,
  onNavigationStateChange,
  onLoadStart,
  onLoadProgress,
  onLoadEnd,
  onError,
  onHttpError,
  onMessage,
  onShouldStartLoadWithRequest,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const given = JSON.stringify(source);
  const [visit, setVisit] = useState<Visit>({ given, source, past: [] });
  const [page, setPage] = useState<ShownPage>();
  if (visit.given !== given) setVisit({ given, source, past: [] });

  const reload = () => setVisit((present) => ({ ...present }));

  const follow = (url: string, { isRedirect = false } = {}) => {
    if (url.startsWith('about:srcdoc')) return reload();
    if (!(onShouldStartLoadWithRequest?.({ url, isTopFrame: true }) ?? true)) return;
    const { hash } = new URL(url);
    if (page && withoutHash(url) === withoutHash(page.address)) {
      const place =
        hash && frame.current?.contentDocument?.getElementById(decodeURI(hash.slice(1)));
      if (place) place.scrollIntoView();
      else if (!hash) reload();
    } else {
      setVisit((present) => ({
        ...present,
        source: { uri: url },
        past: isRedirect ? present.past : [...present.past, present.source],
      }));
    }
  };
  const goBack = () =>
    setVisit((present) => {
      const source = present.past.at(-1);
      return source ? { ...present, source, past: present.past.slice(0, -1) } : present;
    });

  const { uri } = visit.source;
  const report = (progress: number) => onLoadProgress?.({ nativeEvent: { url: uri, progress } });
  const begin = useEffectEvent(() => {
    onLoadStart?.({ nativeEvent: { url: uri } });
    report(0.1);
  });
  const show = useEffectEvent((fetched: FetchedPage) => {
    if (fetched.type === 'redirect') return follow(fetched.address, { isRedirect: true });
    report(0.6);
    if (fetched.type === 'document' && fetched.status >= 400) {
      onHttpError?.({ nativeEvent: { url: uri, statusCode: fetched.status } });
    }
    frameCount += 1;
    const { address } = fetched;
    const srcDoc =
      fetched.type === 'document'
        ? createFrameDocument(
            fetched.html,
            address,
            incognito ? keepCookiesInPage + script : script,
          )
        : undefined;
    setPage({ address, frameId: frameCount, srcDoc });
    onNavigationStateChange?.({ canGoBack: visit.past.length > 0 });
  });
  const fail = useEffectEvent((error: unknown) => {
    const description = error instanceof Error ? error.message : '';
    onError?.({ nativeEvent: { url: uri, description } });
  });
  const fetchSource = useEffectEvent((signal: AbortSignal) =>
    fetchPage(visit.source, trustedOrigins, signal),
  );
  useEffect(() => {
    const leaving = new AbortController();
    const { signal } = leaving;
    begin();
    fetchSource(signal).then(
      (fetched) => !signal.aborted && show(fetched),
      (error: unknown) => !signal.aborted && fail(error),
    );
    return () => leaving.abort();
  }, [visit]);

  const hear = useEffectEvent((event: Event) => {
    if (!page || !('detail' in event) || typeof event.detail !== 'string') return;
    if (event.type === pageEvents.navigation) follow(event.detail);
    else onMessage?.({ nativeEvent: { url: page.address, data: event.detail } });
  });
  const frameId = page?.frameId;
  // Before the frame's first script runs.
  useLayoutEffect(() => {
    const element = frame.current;
    if (!element) return;
    const types = Object.values(pageEvents);
    types.forEach((type) => element.addEventListener(type, hear));
    return () => types.forEach((type) => element.removeEventListener(type, hear));
  }, [frameId]);

  useImperativeHandle(ref, () => ({
    reload,
    goBack,
    requestFocus: () => frame.current?.focus(),
    // The browser hands it over only while the frame still holds a document of the app's own origin.
    postMessage: (text) => {
      if (frame.current?.srcdoc) frame.current.contentWindow?.postMessage(text, window.origin);
    },
  }));

  const handleLoad = () => {
    if (!page || !frame.current) return;
    const url = page.address;
    frame.current.title = frame.current.contentDocument?.title ?? new URL(url).hostname;
    onLoadProgress?.({ nativeEvent: { url, progress: 1 } });
    onLoadEnd?.({ nativeEvent: { url } });
  };

  return (
    <View style={[styles.view, style]}>
      {page && (
        <iframe
          key={page.frameId}
          ref={frame}
          style={frameStyle}
          sandbox={permissions}
          onLoad={handleLoad}
          {...(page.srcDoc
            ? { srcDoc: page.srcDoc }
            : { src: page.address, referrerPolicy: 'no-referrer' })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ view: { flex: 1, overflow: 'hidden' } });

const frameStyle = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  border: 0,
} as const;

export type { PageEvent, PageSource, WebViewHandle, WebViewProps } from './types';
