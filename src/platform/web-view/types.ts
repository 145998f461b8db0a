import type { Ref } from 'react';
import type { WebViewProps as PackageProps } from 'react-native-webview';

export type PageEvent<Content = object> = { nativeEvent: { url: string } & Content };

export type PageSource = { uri: string; headers?: Record<string, string> };

export type WebViewHandle = {
  reload: () => void;
  requestFocus: () => void;
  /** Shows the page before this one. */
  goBack: () => void;
  /** Reaches a page of the trusted origins and no other, whatever the view shows by then. */
  postMessage: (text: string) => void;
};

type OwnProps = {
  ref?: Ref<WebViewHandle>;
  source: PageSource;
  /** Whose pages get messages and the script that runs before their content. */
  trustedOrigins?: readonly string[];
  injectedJavaScriptBeforeContentLoaded?: string;
  /** Cookies and storage end with the view. */
  incognito?: boolean;
  /** After the view has gone to another page. */
  onNavigationStateChange?: (state: { canGoBack: boolean }) => void;
  onLoadStart?: (event: PageEvent) => void;
  /** From 0 to 1. */
  onLoadProgress?: (event: PageEvent<{ progress: number }>) => void;
  onLoadEnd?: (event: PageEvent) => void;
  onError?: (event: PageEvent<{ description: string }>) => void;
  onHttpError?: (event: PageEvent<{ statusCode: number }>) => void;
  /** `url` is the address of the page or frame that posted the message. */
  onMessage?: (event: PageEvent<{ data: string }>) => void;
  /** Whether the view may go to an address that its page asks for. */
  onShouldStartLoadWithRequest?: (request: { url: string; isTopFrame?: boolean }) => boolean;
};

/** Settings of the phones' web view that browsers don't know are left aside there. */
export type WebViewProps = OwnProps & Omit<PackageProps, keyof OwnProps>;
