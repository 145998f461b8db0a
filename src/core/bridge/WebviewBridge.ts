/** Whatever takes a text to the other side: a web view in the app, the app's own channel in a page. */
export type MessageChannel = { postMessage: (text: string) => unknown };

type Listener = (data: unknown) => void;

type Publication = { key?: string; subKey?: string; data?: unknown };

declare global {
  /** Exists inside pages that a phone's web view shows. */
  var ReactNativeWebView: MessageChannel | undefined;
}

function parse(text: string): Publication {
  try {
    return (JSON.parse(text) ?? {}) as Publication;
  } catch {
    return {};
  }
}

/**
 * Topics that a page and the app tell each other about without waiting for an answer. A sub-key narrows
 * a topic to one listener.
 */
export class WebviewBridge {
  private listeners: ReadonlyMap<string, ReadonlyMap<string, Listener>> = new Map();
  private webView: MessageChannel | undefined;
  private domain: string | undefined;

  init({ webView, domain }: { webView?: MessageChannel; domain?: string }): void {
    this.webView = globalThis.ReactNativeWebView ?? webView;
    this.domain = domain;
  }

  /** Delivers a received message. */
  process({ data: text }: { data: string }): void {
    const { key, subKey, data } = parse(text);
    const listeners = key === undefined ? undefined : this.listeners.get(key);
    if (!listeners) return;
    const addressee = subKey ? listeners.get(subKey) : undefined;
    if (addressee) {
      addressee(data);
      return;
    }
    for (const listener of listeners.values()) {
      try {
        listener(data);
      } catch {
        // One listener's fault is no reason to leave out the others.
      }
    }
  }

  publish(key: string, subKey?: string, data?: unknown): unknown {
    try {
      return this.webView?.postMessage(
        JSON.stringify({ key, subKey: subKey || this.domain || undefined, data }),
      );
    } catch {
      return undefined;
    }
  }

  /** Takes the place of an earlier listener of the same topic and sub-key. */
  subscribe(key: string, subKey: string | undefined, listener: Listener): void {
    // New maps: a delivery that is under way goes on with those it began with.
    const ofTopic = new Map(this.listeners.get(key)).set(subKey || this.domain || '', listener);
    this.listeners = new Map(this.listeners).set(key, ofTopic);
  }
}
