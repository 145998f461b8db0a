import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import type { PickerAsset } from '@/core/photo';
import { useTagNotification } from '@/ui/overlays';

import { useImageMutation, type ReviewCategory } from './useImageMutation';

type ProfileImages = {
  assets: PickerAsset[];
  /** The photos as the server has them; none at sign-up. */
  originAssets: PickerAsset[];
};

/** The two ways of handing in profile photos: all of them at sign-up, the changes later on. */
export function useProfileImage({ assets, originAssets }: ProfileImages) {
  const { t } = useTranslation();
  const { open } = useTagNotification();
  const { imageMutation } = useImageMutation();
  const [onSuccess, setOnSuccess] = useState(false);

  const send = async (category: ReviewCategory, photos: PickerAsset[]) => {
    try {
      await imageMutation.mutateAsync({
        category,
        assetsToBeUpdated: photos.map((asset) => ({ asset })),
      });
    } catch (error) {
      open({ type: 'negative', message: t('사진 업로드 중 오류가 발생했어요.t') });
      throw error;
    }
    setOnSuccess(true);
  };

  /** Fails when the photos could not be handed in; the user has been told by then. */
  const upload = () =>
    send(
      'image',
      assets.map((asset) => ({ ...asset, isUploaded: false })),
    );

  /** Fails like `upload`. */
  const update = async () => {
    await send('image_change', assets);
    const hasNewPhoto = assets.some(({ uri }) =>
      originAssets.every((stored) => stored.uri !== uri),
    );
    open({
      type: 'positive',
      message: hasNewPhoto
        ? t('사진이 수정되어 승인 대기 중입니다..t')
        : t('프로필 사진이 수정되었어요.t'),
    });
  };

  return { assets, upload, update, isLoading: imageMutation.isPending, onSuccess };
}
