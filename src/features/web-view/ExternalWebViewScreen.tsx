import { isWebAddress } from '@/core/bridge/pageAddress';
import { Stack } from '@/ui/components/Stack';
import { useParams } from '@/ui/hooks/useParams';
import { RetryableWebView } from '@/ui/web-view/RetryableWebView';

import { readScreenOptions } from './screenOptions';

/** A stranger's page: it learns nothing of the app and can ask it for nothing. */
export function ExternalWebViewScreen() {
  const { uri, backButtonType, title, showHeaderComponent } = readScreenOptions(
    useParams(),
    'back',
  );
  return (
    <Stack.View
      backButtonType={backButtonType}
      title={title}
      showHeaderComponent={showHeaderComponent}
    >
      {isWebAddress(uri) && <RetryableWebView source={{ uri }} />}
    </Stack.View>
  );
}
