import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { StackNavigationView } from '@/ui/components/StackNavigationView';

import { AccountSection } from './AccountSection';
import { EtcSection } from './EtcSection';
import { NotificationPermissionGuideCardSetting } from './NotificationPermissionGuideCardSetting';
import { SettingSection } from './SettingSection';
import { VersionSection } from './VersionSection';

const FOOTER_HEIGHT = 24;

export function SettingScreen() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  return (
    <StackNavigationView title={t('설정.t')}>
      <NotificationPermissionGuideCardSetting />
      <ScrollView contentContainerStyle={{ paddingBottom: bottom + FOOTER_HEIGHT }}>
        <SettingSection />
        <EtcSection />
        <AccountSection />
        <VersionSection />
      </ScrollView>
    </StackNavigationView>
  );
}
