import { useTranslation } from 'react-i18next';

import { useDeleteCommunityPostMutation } from '@/features/community/core';
import { useLeaveScreen } from '@/ui/hooks/useLeaveScreen';
import { useTagNotification } from '@/ui/overlays';
import { pauseBetweenSheets, useBottomSheet } from '@/ui/sheets';
import { openTextMenu } from '@/ui/sheets/openTextMenu';

import { useConfirmSheet } from './useConfirmSheet';

/** What authors can do with their post: delete it. */
export function useDeletePostMenu(postId: number) {
  const { t } = useTranslation();
  const sheets = useBottomSheet();
  const confirm = useConfirmSheet();
  const { open: openToast } = useTagNotification();
  const leave = useLeaveScreen();
  const { mutate: deletePost } = useDeleteCommunityPostMutation({
    onSuccess: () => {
      openToast({ type: 'positive', message: t('게시글이 삭제되었습니다.t') });
      leave();
    },
  });
  const handleDelete = () => deletePost({ postId });

  const openMenu = () =>
    openTextMenu(sheets, {
      title: t('무엇을 하시겠어요?.t'),
      textMenuList: [{ id: 'delete', label: t('삭제하기.t') }],
      onSuccess: async () => {
        await pauseBetweenSheets();
        confirm({
          title: t('게시글을 삭제하시겠어요?.t'),
          label: t('삭제하기.t'),
          onConfirm: handleDelete,
        });
      },
    });

  return { openMenu, handleDelete };
}
