import { useTranslation } from 'react-i18next';

import { SystemAlertBodyComponent, usePopup } from '@/ui/overlays';

type Options = { description?: string; delay?: number };

/** Tells users that they have to sign in again, once the screen has settled after their sign-out. */
export function useSessionExpiredHandler() {
  const { t } = useTranslation();
  const { open } = usePopup();

  const showSessionExpiredPopup = ({
    description = t('다시 로그인해주세요.t'),
    delay = 500,
  }: Options = {}) => {
    setTimeout(() => {
      open({
        title: t('세션이 만료되었어요.t'),
        description,
        BodyComponent: <SystemAlertBodyComponent />,
        primaryButton: { label: t('확인.t'), onPress: () => true },
      });
    }, delay);
  };
  return { showSessionExpiredPopup };
}
