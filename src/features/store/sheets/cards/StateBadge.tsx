import { useTranslation } from 'react-i18next';

import { Chip } from '@/ui/components/Chip';
import { MirvoColor } from '@/ui/tokens/colors';

/** How a plan that the user holds goes on. */
export function StateBadge({ state }: { state: 'active' | 'cancelled' }) {
  const { t } = useTranslation();
  const isActive = state === 'active';
  return (
    <Chip
      label={isActive ? t('이용 중.t') : t('만료 예정.t')}
      color={isActive ? 'mirvo-purple' : 'black-op-40'}
      fontFamily="PretendardBold"
      fontSize={12}
      lineHeight={16}
      containerStyle={{
        ...pill,
        backgroundColor: isActive ? MirvoColor.MirvoPurpleOp15 : MirvoColor.BlackOp07,
      }}
    />
  );
}

const pill = { height: 18, paddingVertical: 0, paddingHorizontal: 6, borderRadius: 9 };
