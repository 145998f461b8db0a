import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { ActivitySpinner } from '@/ui/components/ActivitySpinner';
import { Touchable } from '@/ui/components/Touchable';
import { CloseOutlinedIcon, ReloadArrowIcon } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';

import { isUploadBusy, type PhotoUpload } from '../media/photoUpload';

type CommunityCreateImageItemProps = {
  asset: PhotoUpload;
  size: number;
  onRemove: (id: string) => void;
  onRetry: (id: string) => void;
};

const Sending = ({ progress }: { progress: number }) => (
  <View style={[StyleSheet.absoluteFill, styles.veil, styles.sending]}>
    <ActivitySpinner color={MirvoColor.White} />
    <View style={styles.track}>
      <View style={[styles.progress, { width: `${progress}%` }]} />
    </View>
  </View>
);

const RetryArrow = () => <ReloadArrowIcon width={24} height={24} color={MirvoColor.PureWhite} />;
const CloseIcon = () => <CloseOutlinedIcon width={10} height={10} color={MirvoColor.PureWhite} />;

/** A photo of the post, and how its upload is doing. */
export function CommunityCreateImageItem({
  asset,
  size,
  onRemove,
  onRetry,
}: CommunityCreateImageItemProps) {
  const { t } = useTranslation();
  const { id, uri, uploadStatus, progress } = asset;
  return (
    <View style={{ width: size, height: size }}>
      <View style={styles.picture}>
        <Image
          aria-hidden
          source={uri}
          contentFit="cover"
          // A mouse would drag a copy of the picture instead of moving it within the strip.
          draggable={false}
          style={styles.fill}
        />
        {isUploadBusy(asset) && <Sending progress={progress} />}
        {uploadStatus === 'error' && (
          <Touchable
            label={t('다시 시도.t')}
            style={[StyleSheet.absoluteFill, styles.veil, styles.failed]}
            onPress={() => onRetry(id)}
          >
            <RetryArrow />
          </Touchable>
        )}
      </View>
      <Touchable
        label={t('삭제.t')}
        hitSlop={10}
        style={styles.remove}
        onPress={() => onRemove(id)}
      >
        <CloseIcon />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  picture: {
    flex: 1,
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: MirvoColor.Gray200,
  },
  veil: { alignItems: 'center', justifyContent: 'center' },
  sending: { backgroundColor: MirvoColor.BlackOp50 },
  failed: { backgroundColor: 'rgba(255, 59, 48, 0.6)' },
  track: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 3,
    backgroundColor: 'rgba(255, 255, 255, 0.3)',
  },
  progress: { height: 3, backgroundColor: MirvoColor.MirvoPurple },
  remove: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: MirvoColor.BlackOp60,
  },
});
