import { useParams } from '@/core/navigation/useParams';

import { readScreenOptions } from './screenOptions';
import { WebViewScreen } from './WebViewScreen';

export const CommonWebViewScreen = () => (
  <WebViewScreen {...readScreenOptions(useParams(), 'back')} />
);
