export type HtmlViewProps = {
  /** A whole page, written by the app; it starts anew when this changes. */
  html: string;
  /** Hears what the page's scripts hand to `window.ReactNativeWebView.postMessage`. */
  onMessage: (text: string) => void;
};
