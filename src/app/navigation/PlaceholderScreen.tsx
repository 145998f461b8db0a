import { usePathname } from 'expo-router';
import { useTranslation } from 'react-i18next';

import { StatusView } from '@/ui/components/StatusView';
import { Mascot } from '@/ui/illustrations';

/** Stands on the routes of features that aren't built yet. */
export function PlaceholderScreen() {
  const { t } = useTranslation();
  const pathname = usePathname();
  return (
    <StatusView>
      <StatusView.Icon icon={<Mascot mood="sleepy" size={100} />} />
      <StatusView.Title text={t('준비 중인 화면이에요.t')} />
      <StatusView.Description text={pathname} />
    </StatusView>
  );
}
