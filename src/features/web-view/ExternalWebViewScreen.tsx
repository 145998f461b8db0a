import { isWebAddress } from '@/core/bridge/pageAddress';
import { useParams } from '@/core/navigation/useParams';
import { Stack } from '@/ui/components/Stack';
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
