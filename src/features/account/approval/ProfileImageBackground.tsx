import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { MyProfileRecord } from '@/core/api/records/profile';
import { useCountry } from '@/core/market';
import { Dot } from '@/ui/components/Dot';
import { Typography } from '@/ui/components/Typography';
import { getFormattedAddress } from '@/ui/hooks/getFormattedAddress';
import { MirvoColor } from '@/ui/tokens/colors';

import { ProfileImageController, type PhotoSide } from './ProfileImageController';

const SIDE_MARGIN = 12;
const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.2)'] as const;

const PhotoMarks = ({ length, index }: { length: number; index: number }) => (
  <View style={styles.marks}>
    {Array.from({ length }, (_, position) => (
      <View key={position} style={[styles.mark, position === index && styles.currentMark]} />
    ))}
  </View>
);

function useAddress({ geolocation, isLocationVisible }: MyProfileRecord['property']) {
  const { isJapan } = useCountry();
  const address = getFormattedAddress(geolocation);
  return isJapan && !isLocationVisible ? address.split(' ')[0] : address;
}

/** The user's own photos, as others will see them. */
export function ProfileImageBackground({ profile }: { profile: MyProfileRecord }) {
  const { images, nickname, age, property } = profile;
  const window = useWindowDimensions();
  const address = useAddress(property);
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
      <Image source={images[index]?.path} contentFit="cover" style={StyleSheet.absoluteFill} />
      {images.length > 1 && <PhotoMarks length={images.length} index={index} />}
      <LinearGradient colors={SHADE} style={styles.caption}>
        <Typography variant="titleB" color="white" numberOfLines={1}>
          {age ? `${nickname}, ${age}` : nickname}
        </Typography>
        <View style={styles.facts}>
          {address ? (
            <Typography variant="body2Sb" color="white">
              {address}
            </Typography>
          ) : null}
          {address && property.job ? <Dot /> : null}
          {property.job ? (
            <Typography variant="body2Sb" color="white" numberOfLines={1} style={styles.job}>
              {property.job}
            </Typography>
          ) : null}
        </View>
      </LinearGradient>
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
  marks: { flexDirection: 'row', gap: 4, width: 144, marginTop: 12 },
  mark: { flex: 1, height: 3, borderRadius: 1.5, backgroundColor: MirvoColor.WhiteOp20 },
  currentMark: { backgroundColor: MirvoColor.WhiteOp60 },
  caption: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 100,
    justifyContent: 'flex-end',
    gap: 4,
    padding: 16,
  },
  facts: { flexDirection: 'row', alignItems: 'center' },
  job: { flexShrink: 1 },
});
