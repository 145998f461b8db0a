import { useTranslation } from 'react-i18next';

import { useSession } from '@/core/session';
import { useBottomSheet } from '@/ui/sheets/useBottomSheet';

/** Asks whether the user gives the sign-up up. Who does is signed out, with all that was entered. */
export function useQuitSignUpSheet() {
  const { t } = useTranslation();
  const { revokeSession } = useSession();
  const bottomSheet = useBottomSheet();
  return () =>
    bottomSheet.open({
      title: t('그만하시겠어요?.t'),
      description: t('입력하신 모든 내용이 모두 사라집니다.t'),
      primaryButton: { label: t('아니요.t'), onPress: () => true },
      secondaryButton: {
        label: t('네, 그만할게요.t'),
        onPress: async () => {
          await revokeSession();
          return true;
        },
      },
    });
}
