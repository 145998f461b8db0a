import { useTranslation } from 'react-i18next';

import { ChannelTalkWorkflowId } from '@/core/support';
import { useChannelTalkChat } from '@/ui/hooks/useChannelTalkChat';
import { useBottomSheet } from '@/ui/sheets';

type ErrorSheet = { title?: string; description?: string; onConfirm?: () => void };

type ChoiceSheet = {
  title: string;
  primary: { label: string; onPress: () => void };
  secondary: { label: string; onPress: () => void };
};

/** The sheets in which refusals end. Only their buttons close them. */
export function useAuthSheets() {
  const { t } = useTranslation();
  const { open } = useBottomSheet();
  const { showWorkflow } = useChannelTalkChat();

  const openHelp = () => void showWorkflow(ChannelTalkWorkflowId.EXCEPTION);

  const closing = (step?: () => void) => () => {
    step?.();
    return true;
  };

  const openChoiceSheet = ({ title, primary, secondary }: ChoiceSheet) =>
    open({
      title,
      preventClosingUnlessClickButton: true,
      primaryButton: { label: primary.label, onPress: closing(primary.onPress) },
      secondaryButton: { label: secondary.label, onPress: closing(secondary.onPress) },
    });

  const openAuthErrorSheet = ({
    title = t('인증번호 요청에 실패했어요.t'),
    description = t('전화번호를 다시 확인해주세요.t'),
    onConfirm,
  }: ErrorSheet = {}) =>
    open({
      title,
      description,
      preventClosingUnlessClickButton: true,
      primaryButton: { label: t('확인.t'), onPress: closing(onConfirm) },
      secondaryButton: { label: t('문제가 있으신가요?.t'), onPress: closing(openHelp) },
    });

  const openAttemptLimitSheet = ({ onConfirm }: Pick<ErrorSheet, 'onConfirm'> = {}) =>
    openAuthErrorSheet({
      title: t('인증 요청 제한 횟수를 초과했어요.t'),
      description: t('24시간 후에 다시 시도해주세요.t'),
      onConfirm,
    });

  return { openHelp, openChoiceSheet, openAuthErrorSheet, openAttemptLimitSheet };
}
