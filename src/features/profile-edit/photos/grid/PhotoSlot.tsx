import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import type { PickerAsset } from '@/core/photo';
import type { CroppedImage } from '@/platform/image-cropper';
import { getImageSize } from '@/platform/image-size';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { Illustration } from '@/ui/illustrations';
import { MirvoColor } from '@/ui/tokens/colors';
import { reportBugsnag } from '@/core/crash';

import { FadingPhoto } from './FadingPhoto';
import type { Crop } from './useOpenCropper';

type PhotoSlotProps = {
  asset?: PickerAsset;
  required?: boolean;
  editable?: boolean;
  deletable?: boolean;
  showWarning?: boolean;
  showRejected?: boolean;
  onDelete?: (asset: PickerAsset) => void;
  openCropper: (crop: Crop) => Promise<CroppedImage | undefined>;
  onUpdate: (image: CroppedImage) => void;
  onPressTooltip: () => void;
};

/** The shorter side of a photo; 0 until it is known. */
function useCropSize(uri?: string) {
  const [known, setKnown] = useState({ uri: '', size: 0 });

  useEffect(() => {
    if (!uri) return undefined;
    let isGone = false;
    getImageSize(uri).then(
      ({ width, height }) => {
        if (!isGone) setKnown({ uri, size: Math.min(width, height) });
      },
      // The cropper has a size of its own for such photos.
      () => undefined,
    );
    return () => {
      isGone = true;
    };
  }, [uri]);

  return known.size;
}

type CornerButtonProps = { label: string; place: ViewStyle; onPress: () => void; icon: ReactNode };

const CornerButton = ({ label, place, onPress, icon }: CornerButtonProps) => (
  <Touchable
    label={label}
    style={({ pressed }) => [styles.corner, place, pressed && styles.pressed]}
    onPress={onPress}
  >
    {icon}
  </Touchable>
);

/** One photo of the profile with what can be done to it, or its empty place. */
export function PhotoSlot({
  asset,
  required = false,
  editable = false,
  deletable = false,
  showWarning = false,
  showRejected = false,
  onDelete,
  openCropper,
  onUpdate,
  onPressTooltip,
}: PhotoSlotProps) {
  const { t } = useTranslation();
  const cropSize = useCropSize(asset?.uri);

  const handleImageCrop = async () => {
    // A second crop may take back what the first has cut off.
    const imageUri = asset?.uncroppedUri ?? asset?.uri;
    if (!imageUri) return;
    try {
      const image = await openCropper({ imageUri, imageSize: cropSize });
      if (image) onUpdate(image);
    } catch (error) {
      reportBugsnag(error, { values: { context: 'ProfileCard.handleImageCrop' } });
    }
  };

  return (
    <View style={styles.card}>
      <FadingPhoto
        source={asset?.uri}
        cachePolicy="none"
        placeholder={<Illustration type="ProfileRectangleDefault" style={styles.picture} />}
        style={styles.picture}
      />
      {!asset && <View style={styles.emptyFrame} />}
      {asset && deletable && onDelete && (
        <CornerButton
          label={t('사진 삭제.t')}
          place={styles.topRight}
          onPress={() => onDelete(asset)}
          icon={<Icon name="CloseFilled" size={20} color={MirvoColor.BlackOp60} />}
        />
      )}
      {!asset && required && (
        <View style={styles.badge}>
          <Typography variant="buttonSb" color="white" fontSize={11} lineHeight={14}>
            {t('필수.t')}
          </Typography>
        </View>
      )}
      {asset && editable && (
        <CornerButton
          label={t('사진 자르기.t')}
          place={styles.bottomLeft}
          onPress={handleImageCrop}
          icon={
            <View style={styles.cropGround}>
              <Icon name="IcCropFill24" size={16} color={MirvoColor.White} />
            </View>
          }
        />
      )}
      {showWarning && (
        <Touchable
          label={t('새로운 사진은 운영팀의 승인 후 적용됩니다.t')}
          hitSlop={8}
          style={styles.mark}
          onPress={onPressTooltip}
        >
          <Icon name="IcWarningInnermarkFilled" color={MirvoColor.Black} />
        </Touchable>
      )}
      {showRejected && (
        <View role="img" aria-label={t('반려된 사진.t')} style={styles.mark}>
          <Icon name="IcWarningInnermarkFilled" color={MirvoColor.NotiRed} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1 },
  // Browsers would drag the picture itself, out of the page.
  picture: { width: '100%', height: '100%', borderRadius: 8, pointerEvents: 'none' },
  emptyFrame: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: MirvoColor.BlackOp20,
    borderRadius: 8,
  },
  corner: {
    position: 'absolute',
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.5 },
  topRight: { top: 2, right: 2 },
  bottomLeft: { bottom: 2, left: 2 },
  cropGround: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: MirvoColor.BlackOp60,
  },
  badge: {
    position: 'absolute',
    top: 8,
    left: 8,
    height: 20,
    justifyContent: 'center',
    paddingHorizontal: 7,
    borderRadius: 10,
    backgroundColor: MirvoColor.Black,
  },
  mark: { position: 'absolute', top: 4, left: 4 },
});
