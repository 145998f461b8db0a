import { useTranslation } from 'react-i18next';

import { ScreenName } from '@/core/navigation/ScreenName';
import { safeRouter } from '@/core/navigation/safeRouter';
import { sleep } from '@/core/sleep';
import { ChannelTalkWorkflowId } from '@/core/support';
import { useChannelTalkChat } from '@/ui/hooks/useChannelTalkChat';
import { useAppBottomSheet, useBottomSheet } from '@/ui/sheets';

import { useLiquidIdentityVerification } from './useLiquidIdentityVerification';

const MESSENGER_DELAY_MS = 200;

/** Stands before what only people may do who have shown who they are. */
export function useLiquidIdentityVerificationCheck() {
  const { t } = useTranslation();
  const sheets = useBottomSheet();
  const appSheets = useAppBottomSheet();
  const { showWorkflow } = useChannelTalkChat();
  const { isIdentityVerified, refetchIdentityVerification } = useLiquidIdentityVerification();

  const describeProcessing = (title = t('인증 정보를 확인 중이에요.t')) => ({
    title,
    description: t('최대 24시간 이내 완료됩니다.t'),
    primaryButton: { label: t('확인.t'), onPress: () => true },
    secondaryButton: {
      label: t('문제가 있으신가요?.t'),
      onPress: () => {
        void sleep(MESSENGER_DELAY_MS).then(() => showWorkflow(ChannelTalkWorkflowId.EXCEPTION));
        return true;
      },
    },
  });
  const openProcessingBottomSheet = () => void sheets.open(describeProcessing());

  /** Whether the user may go on; if not, they are shown what is missing. */
  const checkIdentityVerification = async ({
    processingTitle,
  }: { processingTitle?: string } = {}) => {
    if (isIdentityVerified) return true;
    const state = await refetchIdentityVerification();
    // The screen that has turned the user away is gone by now, and opens no sheet.
    if (state === 'processing') appSheets.open(describeProcessing(processingTitle));
    if (state === 'not_verified' || state === 'rejected') {
      safeRouter.navigate(ScreenName.IdentityVerificationOnBoardingScreen);
    }
    return state === 'verified';
  };

  return { checkIdentityVerification, openProcessingBottomSheet };
}
