import { useTranslation } from 'react-i18next';

import { safeRouter } from '@/core/navigation/safeRouter';
import { deviceKeyboard } from '@/platform/keyboard';
import { useOwnSheet } from '@/ui/sheets/useOwnSheet';

type BackGuardOptions = { hasDraft: boolean; onGiveUp: () => void };

/** Asks before something written is lost. */
export function useBackGuard({ hasDraft, onGiveUp }: BackGuardOptions) {
  const { t } = useTranslation();
  // A post that is sent meanwhile takes the question with it.
  const { open: ask } = useOwnSheet();

  return () => {
    if (!hasDraft) {
      safeRouter.back();
      return;
    }
    deviceKeyboard.dismiss();
    ask({
      title: t('게시글 작성을 그만하시겠어요?.t'),
      description: t('작성된 내용은 저장되지 않아요.t'),
      primaryButton: { label: t('이어서 작성하기.t'), onPress: () => true },
      secondaryButton: {
        label: t('그만하기.t'),
        onPress: () => {
          onGiveUp();
          safeRouter.back();
          return true;
        },
      },
    });
  };
}
