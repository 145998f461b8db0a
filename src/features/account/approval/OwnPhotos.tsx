import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { MyProfileRecord } from '@/core/api/records/profile';
import { UserCardBasicInfoSection } from '@/people/cards/UserCardBasicInfoSection';
import { UserCardBottomGradientView } from '@/people/cards/UserCardBottomGradientView';
import { UserCardSubInfoSection } from '@/people/cards/UserCardSubInfoSection';
import { BasePagination } from '@/ui/components/BasePagination';
import { MirvoColor } from '@/ui/tokens/colors';

import { ProfileImageController, type PhotoSide } from './ProfileImageController';

const SIDE_MARGIN = 12;
const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.2)'] as const;

/** The user's own photos, as others will see them. */
export function OwnPhotos({ profile }: { profile: MyProfileRecord }) {
  const { images, nickname, age, gender, property } = profile;
  const window = useWindowDimensions();
  const [{ index, count }, setShown] = useState({ index: 0, count: images.length });
  // The user may come back from editing the photos.
  if (images.length !== count)
    setShown({ index: images.length > 0 ? 0 : index, count: images.length });

  const turn = (side: PhotoSide) => {
    const next = side === 'left' ? index - 1 : index + 1;
    if (next >= 0 && next !== images.length) setShown({ index: next, count });
  };

  // Low windows keep room for the texts and buttons around the photo.
  const size = Math.min(window.width - 2 * SIDE_MARGIN, window.height / 2);
  return (
    <View style={[styles.photo, { width: size, height: size }]}>
      <Image
        aria-hidden
        source={images[index]?.path}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      {images.length > 1 && (
        <View style={styles.marks}>
          <BasePagination length={images.length} index={index} />
        </View>
      )}
      <UserCardBottomGradientView
        colors={SHADE}
        containerStyle={styles.caption}
        innerStyle={styles.texts}
      >
        <UserCardBasicInfoSection nickname={nickname} age={age} textVariant="titleB" />
        <UserCardSubInfoSection {...property} isShowJob myGender={gender} textVariant="body2Sb" />
      </UserCardBottomGradientView>
      <ProfileImageController onPressHaptic={turn} />
    </View>
  );
}

const styles = StyleSheet.create({
  photo: {
    alignItems: 'center',
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: MirvoColor.Gray200,
  },
  marks: { width: 144, marginTop: 12 },
  caption: { height: 100, justifyContent: 'flex-end' },
  texts: { gap: 4, padding: 16 },
});
