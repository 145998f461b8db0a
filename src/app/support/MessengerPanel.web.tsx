import { useEffect, useRef, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';

import { useUrl } from '@/core/config/useUrl';
import { messengerPanel } from '@/platform/support-messenger/panel';
import { useWebBrowser } from '@/ui/hooks/useWebBrowser';
import { Popup } from '@/ui/overlays/Popup';
import type { PopupHandle } from '@/ui/overlays/Popup';

const close = () => messengerPanel.set(false);

/** Stands in for the support messenger, which browsers don't have, and leads to the help pages. */
export function MessengerPanel() {
  const { t } = useTranslation();
  const { external } = useUrl();
  const { openInAppBrowser } = useWebBrowser();
  const isOpen = useSyncExternalStore(messengerPanel.subscribe, messengerPanel.isOpen);
  const popup = useRef<PopupHandle>(null);

  useEffect(() => {
    if (!isOpen) return popup.current?.close();
    popup.current?.open({
      title: t('고객센터.t'),
      description: t('채팅 상담은 휴대폰 앱에서 이용할 수 있어요.t'),
      primaryButton: {
        label: t('도움말 보기.t'),
        onPress: () => {
          openInAppBrowser(external.helpChannelTalk);
          return true;
        },
      },
      secondaryButton: { label: t('닫기.t'), onPress: () => true },
    });
  }, [external.helpChannelTalk, isOpen, openInAppBrowser, t]);

  return <Popup ref={popup} onClose={close} />;
}
