import { Image } from 'expo-image';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Modal, StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { CommunityPostImage } from '@/core/api/records/community';
import { GestureRoot } from '@/platform/gesture-root';
import { Touchable } from '@/ui/components/Touchable';
import { ZoomGallery } from '@/ui/components/ZoomGallery';
import { useLeaving } from '@/ui/hooks/useLeaving';
import { CloseOutlinedIcon } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';

/** A picture as large as the window allows. */
function FittedImage({ path }: { path: string }) {
  const window = useWindowDimensions();
  const [aspectRatio, setAspectRatio] = useState(1);
  const width = Math.min(window.width, window.height * aspectRatio);
  return (
    <Image
      aria-hidden
      source={path}
      allowDownscaling={false}
      contentFit="contain"
      // A mouse would drag a copy of the picture instead of turning to the next one.
      draggable={false}
      style={{ width, height: width / aspectRatio }}
      onLoad={({ source }) => {
        if (source.width && source.height) setAspectRatio(source.width / source.height);
      }}
    />
  );
}

type CommunityDetailImageViewerProps = {
  /** In the order shown. */
  images: readonly CommunityPostImage[];
  visible: boolean;
  initialIndex: number;
  onClose: () => void;
};

export function CommunityDetailImageViewer({
  images,
  visible,
  initialIndex,
  onClose,
}: CommunityDetailImageViewerProps) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  useLeaving(() => {
    if (visible) onClose();
  });
  return (
    <Modal
      visible={visible}
      animationType="slide"
      statusBarTranslucent
      onRequestClose={onClose}
      aria-label={t('사진.t')}
    >
      <GestureRoot style={styles.ground}>
        <ZoomGallery
          data={images}
          initialIndex={initialIndex}
          keyExtractor={({ path }) => path}
          renderItem={({ item }) => <FittedImage path={item.path} />}
        />
        <Touchable label={t('닫기.t')} onPress={onClose} style={[styles.close, { top }]}>
          <CloseOutlinedIcon width={24} color={MirvoColor.White} />
        </Touchable>
      </GestureRoot>
    </Modal>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: MirvoColor.PureBlack },
  close: {
    position: 'absolute',
    right: 2,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
