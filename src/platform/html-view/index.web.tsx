import { useEffect, useEffectEvent, useRef } from 'react';

import type { HtmlViewProps } from './types';

const messageChannel =
  '<script>window.ReactNativeWebView={postMessage:(text)=>parent.postMessage(text,"*")}</script>';

/**
 * The frame has no origin, so that other people's scripts in the page can't read what the app has stored
 * in the browser.
 */
export function HtmlView({ html, onMessage }: HtmlViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const hear = useEffectEvent(({ source, data }: MessageEvent<unknown>) => {
    if (source === frame.current?.contentWindow && typeof data === 'string') onMessage(data);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => hear(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);
  return (
    <iframe ref={frame} sandbox="allow-scripts" srcDoc={messageChannel + html} style={frameStyle} />
  );
}

const frameStyle = { flex: 1, border: 0 } as const;
