import { useTranslation } from 'react-i18next';

import { Stack } from '@/ui/components/Stack';

import { FavorSetting } from './FavorSetting';

export function FavorSettingScreen() {
  const { t } = useTranslation();
  return (
    <Stack.View title={t('선호 설정.t')}>
      <FavorSetting />
    </Stack.View>
  );
}
