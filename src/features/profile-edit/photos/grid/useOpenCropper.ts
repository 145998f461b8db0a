import { useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { GALLERY_ASPECT_RATIO } from '@/core/photo';
import { cropImage, UNREADABLE_IMAGE } from '@/platform/image-cropper';
import { useTagNotification } from '@/ui/overlays';
import { Size } from '@/ui/tokens/sizes';

export type Crop = {
  imageUri: string;
  /** The shorter side of the photo, in pixels; 0 while nobody knows it. */
  imageSize: number;
};

/** The cropper with the frame of profile photos. One that is open already gives nothing for a second press. */
export function useOpenCropper() {
  const { t } = useTranslation();
  const { open } = useTagNotification();
  const isOpen = useRef(false);

  return async ({ imageUri, imageSize }: Crop) => {
    if (isOpen.current) return undefined;
    isOpen.current = true;
    const width = imageSize > 1 ? imageSize : Size.ImageCrop.width;
    try {
      return await cropImage({
        uri: imageUri,
        width,
        height: Math.round(width / GALLERY_ASPECT_RATIO),
        title: t('자르기 및 회전.t'),
        confirmLabel: t('완료.t'),
        cancelLabel: t('취소.t'),
        rotateLabel: t('회전.t'),
      });
    } catch (error) {
      const { code } = error as { code?: unknown };
      if (code === UNREADABLE_IMAGE) {
        open({ type: 'negative', message: t('다른 이미지를 사용해주세요.t') });
      }
      throw error;
    } finally {
      isOpen.current = false;
    }
  };
}
