import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { GALLERY_ASPECT_RATIO } from '@/core/photo';
import { Touchable } from '@/ui/components/Touchable';
import { Illustration } from '@/ui/illustrations';
import { MirvoColor } from '@/ui/tokens/colors';

import { getSlotGeometry, SLOT_GAP } from '../photos/grid/slotGeometry';

type ProfileEditPhotoGridProps = {
  /** Six; those without a photo are empty. */
  imagePaths: readonly string[];
  onPress: () => void;
};

export function ProfileEditPhotoGrid({ imagePaths, onPress }: ProfileEditPhotoGridProps) {
  const { t } = useTranslation();
  const { slotWidth, blockWidth } = getSlotGeometry(useWindowDimensions());
  // With fractions, the third photo of a row might be a hair too wide for it.
  const width = Math.floor(slotWidth);
  return (
    <Touchable
      label={t('프로필 사진 수정.t')}
      onPress={onPress}
      style={({ pressed }) => [styles.grid, { width: blockWidth }, pressed && styles.pressed]}
    >
      {imagePaths.map((path, index) => (
        <View
          key={index}
          style={[
            styles.slot,
            { width },
            !path && styles.empty,
            !path && index === 0 && styles.main,
          ]}
        >
          {path ? (
            <Image aria-hidden source={path} contentFit="cover" style={StyleSheet.absoluteFill} />
          ) : (
            <Illustration type="ProfileRectangleDefault" width={width - 4} />
          )}
        </View>
      ))}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'center',
    gap: SLOT_GAP,
    marginVertical: 8,
  },
  pressed: { opacity: 0.6 },
  slot: {
    aspectRatio: GALLERY_ASPECT_RATIO,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
  },
  empty: { borderWidth: 2, borderStyle: 'dashed', borderColor: MirvoColor.Gray400 },
  /** Nobody can do without the first photo. */
  main: { backgroundColor: MirvoColor.Gray400 },
});
