import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { listTrustedOrigins } from '@/core/bridge/pageAddress';
import { useConfig } from '@/core/config/useConfig';
import { safeRouter } from '@/core/navigation/safeRouter';
import { useMyProfile } from '@/core/session';
import type { PageEvent, PageSource, WebViewHandle } from '@/platform/web-view';
import { QueryView } from '@/ui/components/QueryView';
import { joinQueries } from '@/ui/components/queryState';
import { useWhenInFront } from '@/ui/hooks/useWhenInFront';
import { useTagNotification } from '@/ui/overlays';
import { RetryableWebView } from '@/ui/web-view/RetryableWebView';

import { createCookieScript } from './createCookieScript';
import { readNavigationRequest } from './readNavigationRequest';
import { openAppLink } from './openAppLink';
import { useOnetimeToken } from './useOnetimeToken';

type MirvoWebPaymentWebViewProps = {
  ref?: Ref<WebViewHandle>;
  source: PageSource;
  onCanGoBackChange: (canGoBack: boolean) => void;
};

/** Every address is asked about: by itself the view opens only apps that this build declares. */
const everyAddress = ['*'];

/** The payment page. It knows the user by its cookies and may lead on to other apps, which do the paying. */
export function MirvoWebPaymentWebView({
  ref,
  source,
  onCanGoBackChange,
}: MirvoWebPaymentWebViewProps) {
  const { t } = useTranslation();
  const { paymentWebUrl } = useConfig();
  const { open: openToast } = useTagNotification();
  const whenInFront = useWhenInFront();
  const token = useOnetimeToken();
  const me = useMyProfile({ enabled: true });
  const paymentOrigins = listTrustedOrigins(paymentWebUrl);

  const handleMessage = ({ nativeEvent }: PageEvent<{ data: string }>) => {
    const request = readNavigationRequest(nativeEvent, paymentOrigins);
    if (!request) return;
    whenInFront(() => safeRouter[request.replaces ? 'replace' : 'navigate'](request.pathname));
  };
  const warnOfMissingApp = () =>
    openToast({
      type: 'warn',
      message: t('결제 앱 실행에 실패했어요. 앱이 설치되어 있는지 확인해주세요.t'),
    });

  return (
    <QueryView query={joinQueries(token, me)}>
      {([
        oneTimeToken,
        {
          data: { user, profile },
        },
      ]) => (
        <RetryableWebView
          ref={ref}
          source={source}
          trustedOrigins={paymentOrigins}
          injectedJavaScriptBeforeContentLoaded={createCookieScript([
            ['one-time-token', oneTimeToken],
            ['user-id', String(user.id)],
            ['profile-id', String(profile.id)],
          ])}
          textZoom={100}
          allowsInlineMediaPlayback
          mediaPlaybackRequiresUserAction={false}
          javaScriptEnabled
          incognito
          originWhitelist={everyAddress}
          onMessage={handleMessage}
          onNavigationStateChange={({ canGoBack }) => onCanGoBackChange(canGoBack)}
          onShouldStartLoadWithRequest={({ url }) => !openAppLink(url, warnOfMissingApp)}
        />
      )}
    </QueryView>
  );
}
