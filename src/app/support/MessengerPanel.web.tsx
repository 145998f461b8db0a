import { useEffect, useRef, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';

import { useCountry } from '@/core/market';
import { supportEmail } from '@/features/account/customer-center/businessFacts';
import { deviceLinking } from '@/platform/linking';
import { messengerPanel } from '@/platform/support-messenger/panel';
import { Popup } from '@/ui/overlays/Popup';
import type { PopupHandle } from '@/ui/overlays/Popup';

const close = () => messengerPanel.set(false);

/** Tells where to write when the support messenger can't run. */
export function MessengerPanel() {
  const { t } = useTranslation();
  const { country } = useCountry();
  const isOpen = useSyncExternalStore(messengerPanel.subscribe, messengerPanel.isOpen);
  const popup = useRef<PopupHandle>(null);
  const email = supportEmail[country];

  useEffect(() => {
    if (!isOpen) return popup.current?.close();
    popup.current?.open({
      title: t('고객센터.t'),
      description: t('아래 이메일로 문의해 주세요\n{{email}}.t', { email }),
      primaryButton: {
        label: t('이메일 보내기.t'),
        onPress: () => deviceLinking.openUrl(`mailto:${email}`),
      },
      secondaryButton: { label: t('닫기.t'), onPress: () => true },
    });
  }, [email, isOpen, t]);

  return <Popup ref={popup} onClose={close} />;
}
