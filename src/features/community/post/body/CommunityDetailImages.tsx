import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import type { CommunityPostImage } from '@/core/api/records/community';
import { CommunityImageItem } from '@/features/community/parts/CommunityImageItem';

import { CommunityDetailImageViewer } from './CommunityDetailImageViewer';

/** A computer's whole window would be too much for one picture. */
const MAX_WIDTH = 600;
const GAP = 16;
/** Heights divided by widths. */
const MAX_ASPECT_RATIO = 4 / 3;
const DEFAULT_ASPECT_RATIO = 2 / 3;

type CommunityDetailImagesProps = {
  images: readonly CommunityPostImage[];
  containerStyle?: StyleProp<ViewStyle>;
};

/** The pictures of a post, one below the other; each opens in full. */
export function CommunityDetailImages({ images, containerStyle }: CommunityDetailImagesProps) {
  const { t } = useTranslation();
  const width = Math.min(useWindowDimensions().width - 32, MAX_WIDTH);
  const [visible, setVisible] = useState(false);
  const [initialIndex, setInitialIndex] = useState(0);
  if (images.length === 0) return null;

  const sortedImages = [...images].sort((a, b) => a.order - b.order);
  return (
    <View style={[styles.column, containerStyle]}>
      {sortedImages.map(({ path, order }, index) => (
        <CommunityImageItem
          key={`${path}-${order}`}
          uri={path}
          width={width}
          maxAspectRatio={MAX_ASPECT_RATIO}
          defaultAspectRatio={DEFAULT_ASPECT_RATIO}
          enableFadeIn
          borderRadius={8}
          label={t('사진 {{value}} 크게 보기.t', { value: index + 1 })}
          onPress={() => {
            setInitialIndex(index);
            setVisible(true);
          }}
        />
      ))}
      <CommunityDetailImageViewer
        images={sortedImages}
        visible={visible}
        initialIndex={initialIndex}
        onClose={() => setVisible(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: GAP, paddingHorizontal: 16 } });
