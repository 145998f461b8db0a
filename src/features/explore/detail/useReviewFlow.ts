import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import type { TagReview } from '@/core/api/records/match';
import type { StarRatingSelectorHandle } from '@/ui/components/StarRatingSelector';
import { pauseBetweenSheets, useBottomSheet } from '@/ui/sheets';
import { openTextMenu } from '@/ui/sheets/openTextMenu';

import { askForReview } from './askForReview';
import type { ExploreTagDetailParams } from './exploreTagDetailParams';
import type { useExploreTagReviewAction } from './useExploreTagReviewAction';

type ReviewedTag = Pick<
  ReturnType<typeof useExploreTagReviewAction>,
  'handleCreateTagReview' | 'handleDeleteTagReview'
> & {
  routeParams: ExploreTagDetailParams;
  myReview: TagReview;
};

/** The user's own stars for a tag: given, changed, taken back. */
export function useReviewFlow({
  routeParams: { tagId, category, emoji, name },
  myReview,
  handleCreateTagReview,
  handleDeleteTagReview,
}: ReviewedTag) {
  const { t } = useTranslation();
  const sheets = useBottomSheet();
  const selectorRef = useRef<StarRatingSelectorHandle>(null);
  /** Shows what the stars mean while a finger moves over them, and behind the sheet. */
  const [heldRating, setHeldRating] = useState(0);

  const writeReview = async (
    mode: 'new' | 'edit',
    previous: Partial<TagReview>,
    draft?: TagReview,
  ): Promise<void> => {
    const { action, value } = await askForReview(sheets, {
      title: emoji ? `${emoji} ${name}` : name,
      category,
      mode: mode === 'edit' ? mode : undefined,
      prevRating: previous.rating,
      prevComment: previous.comment,
      draft,
    });
    if (action === 'primary' && value.rating !== 0) {
      const isSaved = await handleCreateTagReview({ mode, tagId, ...value });
      if (!isSaved) {
        await pauseBetweenSheets();
        return writeReview(mode, previous, value);
      }
    }
    selectorRef.current?.resetRating();
    setHeldRating(0);
  };

  const openReviewMenu = () =>
    openTextMenu(sheets, {
      title: t('무엇을 하시겠어요?.t'),
      textMenuList: [
        { id: 'modify', label: t('수정하기.t') },
        { id: 'remove', label: t('삭제하기.t') },
      ],
      onSuccess: async ({ id }) => {
        if (id === 'remove') {
          await handleDeleteTagReview({ tagId });
          return;
        }
        await pauseBetweenSheets();
        await writeReview('edit', myReview);
      },
    });

  return {
    selectorRef,
    heldRating,
    setHeldRating,
    submitRating: (rating: number) => writeReview('new', { rating }),
    openReviewMenu,
  };
}
