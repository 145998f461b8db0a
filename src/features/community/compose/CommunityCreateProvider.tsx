import { createContext, useContext, type PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';

import type { CommunityPostType } from '@/core/api/records/community';
import { DevError } from '@/core/errors';
import { useTextLimitToast } from '@/ui/hooks/useTextLimitToast';

import { useCommunityIdentity, useCommunityMetadataQuery } from '../core';
import { CONTENT_LENGTH, isComplete, normalizeTitle, TITLE_LENGTH } from './createRules';
import { useCommunityCreateMedia } from './media/useCommunityCreateMedia';
import { useBackGuard } from './useBackGuard';
import { useRegionChoice } from './useRegionChoice';
import { useSubmitPost } from './useSubmitPost';

type CreateOptions = { initialCategoryId?: number; postType: CommunityPostType };

function useCommunityCreate({ initialCategoryId, postType }: CreateOptions) {
  const { t } = useTranslation();
  const limitMessage = t('더 이상 입력할 수 없습니다.t');
  const { value: title, handleChange: changeTitle } = useTextLimitToast({
    maxLength: TITLE_LENGTH,
    message: limitMessage,
    normalize: normalizeTitle,
  });
  const { value: content, handleChange: changeContent } = useTextLimitToast({
    maxLength: CONTENT_LENGTH,
    message: limitMessage,
  });
  const { data: metadata } = useCommunityMetadataQuery();
  const identity = useCommunityIdentity({
    // An address may name no category, and without one nothing could be posted.
    initialCategoryId: initialCategoryId ?? metadata?.categories[0]?.id,
  });
  const media = useCommunityCreateMedia();
  const region = useRegionChoice();
  const { submit, withdraw, isSubmitted, isPosted } = useSubmitPost();
  const requestBack = useBackGuard({
    hasDraft: !isPosted && (title !== '' || content !== '' || media.assets.length > 0),
    onGiveUp: withdraw,
  });

  const categoryId = identity.category?.id;
  const { regionCode } = region;
  const canSubmit =
    !isSubmitted &&
    isComplete({
      title,
      content,
      categoryId,
      postType,
      regionCode,
      hasAllPhotos: media.assets.every(({ uploadStatus }) => uploadStatus === 'success'),
    });

  const submitPost = async () => {
    if (!canSubmit || categoryId === undefined) return;
    const images = media.getImagesForSubmit();
    await submit({
      categoryId,
      title,
      content,
      postType,
      ...(images.length > 0 && { images }),
      ...(postType === 'hangout' && { regionCode }),
    });
  };

  return {
    form: { title, changeTitle, content, changeContent },
    identity,
    media,
    region: postType === 'hangout' ? region : undefined,
    postType,
    canSubmit,
    requestBack,
    submitPost,
  };
}

const CommunityCreateContext = createContext<ReturnType<typeof useCommunityCreate> | undefined>(
  undefined,
);

export function useCommunityCreateContext() {
  const create = useContext(CommunityCreateContext);
  if (!create) {
    throw new DevError('useCommunityCreateContext must be used within CommunityCreateProvider');
  }
  return create;
}

/** Everything about the post that is being written. */
export const CommunityCreateProvider = ({
  children,
  ...options
}: PropsWithChildren<CreateOptions>) => (
  <CommunityCreateContext value={useCommunityCreate(options)}>{children}</CommunityCreateContext>
);
