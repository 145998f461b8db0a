import { useTranslation } from 'react-i18next';

import { useTagNotification } from '@/ui/overlays';

import { openCommunityPost } from '../post/openCommunityPost';

type PostPlace = { postId: number | null; categoryId: number | null };

/** Opens the post that something happened on, or says that it is gone. */
export function useOpenActivityPost() {
  const { t } = useTranslation();
  const { open: openToast } = useTagNotification();
  return (place: PostPlace | undefined) => {
    const { postId = null, categoryId = null } = place ?? {};
    if (postId !== null && categoryId !== null) openCommunityPost(postId, categoryId);
    else openToast({ type: 'warn', message: t('삭제된 게시글입니다.t') });
  };
}
