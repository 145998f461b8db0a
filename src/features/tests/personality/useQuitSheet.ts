import { useTranslation } from 'react-i18next';

import { safeRouter } from '@/core/navigation/safeRouter';
import { sleep } from '@/core/sleep';
import { useBottomSheet } from '@/ui/sheets';

const SHEET_PAUSE_MS = 300;

/** Asks before the user leaves a test, whose answers are then lost. */
export function useQuitSheet() {
  const { t } = useTranslation();
  const bottomSheet = useBottomSheet();

  const leave = async () => {
    await sleep(SHEET_PAUSE_MS);
    safeRouter.back();
  };

  return () =>
    bottomSheet.open({
      title: t('성향 문답을 그만두시겠어요?.t'),
      description: t('작성한 내용은 저장되지 않아요.t'),
      preventClosingUnlessClickButton: true,
      primaryButton: { label: t('이어서 문답하기.t'), onPress: () => true },
      secondaryButton: {
        label: t('그만두기.t'),
        onPress: () => {
          void leave();
          return true;
        },
      },
    });
}
