import { useTranslation } from 'react-i18next';

import { failureWords } from '@/core/api';
import { useBlockCommunityUserMutation } from '@/features/community/core';
import { useTagNotification } from '@/ui/overlays';
import { pauseBetweenSheets, useBottomSheet } from '@/ui/sheets';
import { openTextMenu } from '@/ui/sheets/openTextMenu';
import { MirvoColor } from '@/ui/tokens/colors';

import { useConfirmSheet } from './useConfirmSheet';

type Author = {
  profileId: number;
  nickname: string;
  onReport: () => void;
  /** Takes the author's posts and comments off the screens. */
  removeFromScreens: () => Promise<unknown>;
};

/** What readers can do against somebody's post or comment: report it, or hide all that the author writes. */
export function useAuthorMenu() {
  const { t } = useTranslation();
  const sheets = useBottomSheet();
  const confirm = useConfirmSheet();
  const { open: openToast } = useTagNotification();
  const { mutateAsync: blockAuthor } = useBlockCommunityUserMutation({
    meta: failureWords.byCaller,
  });

  const hide = async ({ profileId, nickname, removeFromScreens }: Author) => {
    try {
      await blockAuthor({ targetProfileId: profileId });
      await removeFromScreens();
      openToast({
        type: 'positive',
        message: t('{{nickname}}님의 모든 글을 숨겼어요.t', { nickname }),
      });
    } catch {
      openToast({ type: 'warn', message: t('잠시 후 다시 시도해주세요.t') });
    }
  };

  return (author: Author) =>
    openTextMenu(sheets, {
      title: t('무엇을 하시겠어요?.t'),
      textMenuList: [
        { id: 'report', label: t('신고하기.t') },
        {
          id: 'block',
          label: t('상대의 글 모두 숨기기.t'),
          style: { color: MirvoColor.NotiRed },
        },
      ],
      onSuccess: async ({ id }) => {
        await pauseBetweenSheets();
        if (id === 'report') return author.onReport();
        confirm({
          nickname: author.nickname,
          title: t('상대의 글을 모두 숨길까요?.t'),
          description: t('앞으로 익명 커뮤니티에서 상대의 모든 게시글 및 댓글을 볼 수 없어요.t'),
          label: t('숨기기.t'),
          onConfirm: () => void hide(author),
        });
      },
    });
}
