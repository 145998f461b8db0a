import { useParams } from '@/ui/hooks/useParams';

import { readScreenOptions } from './screenOptions';
import { WebViewScreen } from './WebViewScreen';

export const ModalCommonWebViewScreen = () => (
  <WebViewScreen {...readScreenOptions(useParams(), 'close')} />
);
