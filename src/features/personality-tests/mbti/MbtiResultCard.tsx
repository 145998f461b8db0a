import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useCountry } from '@/core/market';
import { getLocalizedMbtiText } from '@/ui/components/getLocalizedMbtiText';
import { getMbti } from '@/ui/components/getMbti';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import type { MbtiResult } from './buildMbtiResult';
import { mbtiResultStyles } from './mbtiResultStyles';

const PICTURE_SIZE = 220;

type MbtiResultCardProps = {
  mbti: string;
  result: MbtiResult;
  /** Leaves room for a bar at the top of the page. */
  hasTopNavigation?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
};

function Picture({ mbti, url }: { mbti: string; url: string }) {
  const [isShown, setIsShown] = useState(false);
  return (
    <View style={styles.picture}>
      {/* Until the moving picture is there, and where it never comes. */}
      {!isShown && getMbti(mbti, PICTURE_SIZE)?.icon?.()}
      <Image
        source={url}
        contentFit="contain"
        cachePolicy="memory-disk"
        onDisplay={() => setIsShown(true)}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

/** Tells who the type is, in the type's own colours. */
export function MbtiResultCard({
  mbti,
  result,
  hasTopNavigation = true,
  onLayout,
}: MbtiResultCardProps) {
  const { top } = useSafeAreaInsets();
  const { country } = useCountry();
  const look = mbtiResultStyles[mbti];
  if (!look) return null;

  const { color, box, text } = look;
  const { title, features, descriptionTitle, descriptions, imageUrl } = result;
  return (
    <View
      onLayout={onLayout}
      style={[
        styles.card,
        { backgroundColor: color, paddingTop: top + (hasTopNavigation ? 68 : 40) },
      ]}
    >
      <Typography variant="titleB" color={text} align="center" role="heading" style={styles.title}>
        {title}
      </Typography>
      <Typography variant="subtitleSb" color={text} align="center" style={styles.type}>
        {getLocalizedMbtiText({ mbti, country })}
      </Typography>
      <Picture key={imageUrl} mbti={mbti} url={imageUrl} />
      <View style={styles.features}>
        {features.map((feature) => (
          <View key={feature} style={styles.feature}>
            <Typography variant="body1B" color="white">
              {feature}
            </Typography>
          </View>
        ))}
      </View>
      <View style={[styles.description, { backgroundColor: box }]}>
        <Typography variant="bigBody2Sb" color={text}>
          {descriptionTitle}
        </Typography>
        {descriptions.map((description) => (
          <Typography key={description} variant="body1B" color={text}>
            {description}
          </Typography>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingHorizontal: 16, paddingBottom: 24 },
  /** Keeps a long one clear of the back button. */
  title: { marginHorizontal: 32 },
  type: { marginTop: 4, textTransform: 'uppercase', opacity: 0.6 },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, marginVertical: 16 },
  features: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  feature: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 17,
    backgroundColor: MirvoColor.BlackOp50,
  },
  description: { alignSelf: 'stretch', gap: 12, marginTop: 24, padding: 16, borderRadius: 12 },
});
