import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { UserCardBottomGradientView } from '@/people/cards/UserCardBottomGradientView';
import {
  chemistryListStyles,
  type ChemistryGrade,
} from '@/features/personality-tests/mbti/buildMbtiResult';
import { getMbti } from '@/ui/components/getMbti';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

export const MATCH_CARD_WIDTH = 170;
export const MATCH_CARD_GAP = 8;

/** The badge lies on a photo, where the grades' own translucent grounds would not show. */
const badgeColors: Record<ChemistryGrade, string> = {
  good: '#D7F2E4',
  soso: '#FCF4DD',
  bad: '#FCE6E6',
};

type MbtiSignUpMatchCardProps = {
  mbti: string;
  grade: ChemistryGrade;
  imageSource: number;
  ageJob: string;
};

export function MbtiSignUpMatchCard({
  mbti,
  grade,
  imageSource,
  ageJob,
}: MbtiSignUpMatchCardProps) {
  const { color, title } = chemistryListStyles[grade];
  return (
    <View style={styles.card}>
      <Image aria-hidden source={imageSource} contentFit="cover" style={StyleSheet.absoluteFill} />
      <UserCardBottomGradientView containerStyle={styles.shade} />
      <View style={styles.texts}>
        <View style={styles.type}>
          <Typography variant="bigBody2Sb" color="white">
            {mbti.toUpperCase()}
          </Typography>
          {getMbti(mbti, 16)?.icon?.()}
        </View>
        <Typography variant="caption2LinkSb" color="white" numberOfLines={1}>
          {ageJob}
        </Typography>
        <View style={[styles.badge, { backgroundColor: badgeColors[grade] }]}>
          <Typography fontFamily="PretendardSemiBold" fontSize={10} lineHeight={13} color={color}>
            {title}
          </Typography>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: MATCH_CARD_WIDTH,
    height: 218,
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: MirvoColor.Gray300,
  },
  shade: { height: '45%' },
  texts: { position: 'absolute', right: 14, bottom: 14, left: 14 },
  type: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  badge: {
    alignSelf: 'flex-start',
    marginTop: 6,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 5,
  },
});
