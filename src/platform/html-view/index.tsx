import { WebView } from 'react-native-webview';

import type { HtmlViewProps } from './types';

/** Runs a page of the app's making, which knows neither the session nor the app's bridge. */
export const HtmlView = ({ html, onMessage }: HtmlViewProps) => (
  <WebView source={{ html }} onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)} />
);
