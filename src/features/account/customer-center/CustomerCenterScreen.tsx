import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useUrl } from '@/core/config/useUrl';
import { useCountry } from '@/core/market';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { deviceLinking } from '@/platform/linking';
import { NavigationCell } from '@/ui/components/NavigationCell';
import { StackNavigationView } from '@/ui/components/StackNavigationView';
import { useChannelTalkChat } from '@/ui/hooks/useChannelTalkChat';

import { getCustomerCenterRows, workflowIn, type CustomerCenterRow } from './customerCenterRows';

function useOpenRow() {
  const { t } = useTranslation();
  const { showMessenger, showWorkflow } = useChannelTalkChat();

  return ({ openType, uri, title }: CustomerCenterRow) => {
    switch (openType) {
      case 'channelTalk': {
        const workflowId = workflowIn(uri);
        return workflowId ? showWorkflow(workflowId) : showMessenger();
      }
      case 'inAppBrowser':
        return deviceLinking.openUrl(uri);
      case 'webview':
        return safeRouter.navigate({
          pathname: ScreenName.CommonWebViewScreen,
          params: { uri, title: t(title), showProgress: 'true' },
        });
      case 'screen':
        return safeRouter.navigate(uri);
    }
  };
}

export function CustomerCenterScreen() {
  const { t } = useTranslation();
  const { country } = useCountry();
  const { external } = useUrl();
  const { bottom } = useSafeAreaInsets();
  const openRow = useOpenRow();
  return (
    <StackNavigationView title={t('고객 센터.t')}>
      <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
        {getCustomerCenterRows(external, country).map((row) => (
          <NavigationCell
            key={row.title}
            title={t(row.title)}
            caption={row.caption && t(row.caption)}
            onPress={() => openRow(row)}
          />
        ))}
      </ScrollView>
    </StackNavigationView>
  );
}
