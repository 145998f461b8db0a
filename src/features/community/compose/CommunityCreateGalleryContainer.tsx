import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Touchable } from '@/ui/components/Touchable';
import { GalleryIcon } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';

import { useCommunityCreateContext } from './CommunityCreateProvider';
import { CommunityCreateImageList } from './strip/CommunityCreateImageList';

/** The post's photos, and the way to more of them. */
export function CommunityCreateGalleryContainer() {
  const { t } = useTranslation();
  const { media } = useCommunityCreateContext();
  return (
    <View>
      <CommunityCreateImageList
        assets={media.assets}
        onRemove={media.removeImage}
        onRetry={(id) => void media.retryUpload(id)}
        onReorder={media.reorderImages}
      />
      <View style={styles.bar}>
        <Touchable
          label={t('사진 추가.t')}
          hitSlop={10}
          style={({ pressed }) => pressed && styles.pressed}
          onPress={media.openGallery}
        >
          <GalleryIcon width={24} height={24} />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 46,
    paddingHorizontal: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: MirvoColor.BlackOp20,
  },
  pressed: { opacity: 0.6 },
});
