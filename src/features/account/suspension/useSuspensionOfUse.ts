import { useTranslation } from 'react-i18next';

import { useMessageRepository } from '@/core/messages/useMessageRepository';
import { useMyProfile } from '@/core/session';
import { ChannelTalkWorkflowId } from '@/core/support';
import { useChannelTalkChat } from '@/ui/hooks/useChannelTalkChat';
import { pauseBetweenSheets, useBottomSheet } from '@/ui/sheets';
import { openTextMenu } from '@/ui/sheets/openTextMenu';
import { MirvoColor } from '@/ui/tokens/colors';

import { useDeleteAccountAction } from '../deletion/useDeleteAccountAction';
import { useCopyUserId } from '../useCopyUserId';
import { useSignOut } from '../useSignOut';

export function useSuspensionOfUse() {
  const { t } = useTranslation();
  const id = useMyProfile().data?.data.user.id;
  const { message } = useMessageRepository();
  const { showWorkflow } = useChannelTalkChat();
  const sheets = useBottomSheet();
  const { deleteAccount } = useDeleteAccountAction();
  const copyUserId = useCopyUserId();
  const logout = useSignOut();

  const copyIdOnClipboard = () => {
    if (id !== undefined) void copyUserId(String(id));
  };

  const contactUs = () => showWorkflow(ChannelTalkWorkflowId.EXCEPTION);

  const confirmDeletion = () =>
    sheets.open({
      title: t('계정을 삭제하시겠어요?.t'),
      description: t(
        '계정은 7일 뒤 삭제되며 구매한 비스킷과 모든 데이터가 삭제됩니다.\n개인정보 처리방침에 따라 정지 기록이 있는 계정은 탈퇴 완료 시점으로부터 6개월간 재가입이 불가합니다..t',
      ),
      primaryButton: {
        label: t('계정 삭제하기.t'),
        onPress: () => deleteAccount({ deleteContext: '', eventContext: 'admin_block' }),
      },
      secondaryButton: { label: t('취소.t'), onPress: () => true },
    });

  const handlePressMore = () =>
    openTextMenu(sheets, {
      title: t('무엇을 하시겠어요?.t'),
      textMenuList: [
        { id: 'contact', label: t('문의하기.t') },
        { id: 'delete', label: t('계정 삭제#버튼.t'), style: { color: MirvoColor.NotiRed } },
      ],
      onSuccess: async (item) => {
        await pauseBetweenSheets();
        if (item.id === 'delete') confirmDeletion();
        else contactUs();
      },
    });

  return { id, message, copyIdOnClipboard, logout, contactUs, handlePressMore };
}
