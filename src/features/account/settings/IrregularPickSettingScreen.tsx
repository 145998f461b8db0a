import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { QueryView } from '@/ui/components/QueryView';
import { StackNavigationView } from '@/ui/components/StackNavigationView';
import { useSetting } from '@/ui/hooks/useSetting';

import { inBackground } from './inBackground';
import { SettingNotificationCell } from './SettingNotificationCell';
import { useNotificationSettingItems } from './useNotificationSettingItems';

/** Of which further recommendations the user hears. */
export function IrregularPickSettingScreen() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { settingQuery, updateSetting } = useSetting();
  const { irregularPick } = useNotificationSettingItems();
  return (
    <StackNavigationView title={t('맞춤 추천 알림.t')}>
      <QueryView query={settingQuery}>
        {(setting) => (
          <ScrollView contentContainerStyle={{ paddingBottom: bottom + 24 }}>
            {irregularPick.map(({ type, ...texts }) => (
              <SettingNotificationCell
                key={type}
                {...texts}
                value={Boolean(setting[type])}
                onChangeValue={(value) => inBackground(updateSetting({ type, value }))}
              />
            ))}
          </ScrollView>
        )}
      </QueryView>
    </StackNavigationView>
  );
}
