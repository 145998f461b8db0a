import { useEffect, useEffectEvent } from 'react';
import type { PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';

import { useCountry } from '@/core/market';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useTagNotification } from '@/ui/overlays';

/** The community exists in Korea only; elsewhere its addresses lead back home. */
export function KoreaOnlyBlocker({ children }: PropsWithChildren) {
  const { isKorea } = useCountry();
  return isKorea ? children : <WayHome />;
}

function WayHome() {
  const { t } = useTranslation();
  const { open } = useTagNotification();

  const leave = useEffectEvent(() => {
    open({ type: 'warn', message: t('현재 지역에서는 이용할 수 없는 서비스입니다.t') });
    safeRouter.dismissTo(ScreenName.HomeTabScreen);
  });
  useEffect(() => leave(), []);
  return null;
}
