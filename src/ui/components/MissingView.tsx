import { useTranslation } from 'react-i18next';

import { Mascot } from '@/ui/illustrations/Mascot';

import { Stack } from './Stack';
import { StatusView } from './StatusView';
import { WayOut } from './WayOut';

/** Stands in place of what doesn't exist, or no longer, and leads away from there. */
export function MissingView({ description }: { description?: string }) {
  const { t } = useTranslation();
  return (
    <StatusView>
      <StatusView.Icon icon={<Mascot mood="surprised" tone="grey" size={100} />} />
      <StatusView.Description text={description ?? t('존재하지 않거나 삭제된 페이지예요.t')} />
      <WayOut />
    </StatusView>
  );
}

/** The same as a whole screen. */
export const MissingScreen = () => (
  <Stack.View>
    <MissingView />
  </Stack.View>
);
