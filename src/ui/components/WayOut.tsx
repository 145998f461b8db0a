import { useTranslation } from 'react-i18next';

import { safeRouter } from '@/core/navigation/safeRouter';

import { MirvoButton, type MirvoButtonProps } from './MirvoButton';

type WayOutProps = Pick<MirvoButtonProps, 'type'> & {
  /** Runs once the way is taken. */
  onLeave?: () => void;
};

/** Leads away from a screen that has nothing to show: back, or home where an address has opened it. */
export function WayOut({ type, onLeave }: WayOutProps) {
  const { t } = useTranslation();
  const leave = () => {
    safeRouter.backOrHome();
    onLeave?.();
  };
  return (
    <MirvoButton type={type} onPress={leave}>
      {safeRouter.canGoBack() ? t('돌아가기.t') : t('홈으로 가기.t')}
    </MirvoButton>
  );
}
