import { useTranslation } from 'react-i18next';

import { useLeaveScreen } from '@/ui/hooks/useLeaveScreen';
import { useBottomSheet } from '@/ui/sheets';

const SHEET_PAUSE_MS = 300;

/** Asks before the user leaves a test, whose answers are then lost. */
export function useQuitTestSheet() {
  const { t } = useTranslation();
  const bottomSheet = useBottomSheet();
  const leave = useLeaveScreen();

  return () =>
    bottomSheet.open({
      title: t('성향 문답을 그만두시겠어요?.t'),
      description: t('작성한 내용은 저장되지 않아요.t'),
      preventClosingUnlessClickButton: true,
      primaryButton: { label: t('이어서 문답하기.t'), onPress: () => true },
      secondaryButton: {
        label: t('그만두기.t'),
        onPress: () => {
          setTimeout(leave, SHEET_PAUSE_MS);
          return true;
        },
      },
    });
}
