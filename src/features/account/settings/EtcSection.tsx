import { useTranslation } from 'react-i18next';

import { useUrl } from '@/core/config/useUrl';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { NavigationCell } from '@/ui/components/NavigationCell';

/** Pages that tell, or ask, something about the app. */
export function EtcSection() {
  const { t } = useTranslation();
  const { external } = useUrl();
  const openPage = (uri: string) => () =>
    safeRouter.navigate({
      pathname: ScreenName.CommonWebViewScreen,
      params: { uri, showProgress: 'true' },
    });
  return (
    <>
      <NavigationCell title={t('톨반 사연 제보.t')} onPress={openPage(external.storyReport)} />
      <NavigationCell title={t('개발자 스토리.t')} onPress={openPage(external.developerStory)} />
    </>
  );
}
