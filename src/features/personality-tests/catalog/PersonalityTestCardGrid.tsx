import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useCountry } from '@/core/market';
import type { PersonalityTestEntry } from '@/core/session';
import { getLocalizedMbtiText } from '@/ui/components/getLocalizedMbtiText';
import { getMbti } from '@/ui/components/getMbti';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { getQnaTestItem } from '@/people/personality-tests/qnaTestList';

const INSET = 16;
const GAP = 8;
const ICON_SIZE = 20;
const LONE_ICON_SIZE = 40;

type PersonalityTestCardGridProps = {
  /** Lower case. */
  mbti?: string;
  personalityTestDetails: readonly Pick<PersonalityTestEntry, 'categoryType' | 'title'>[];
  onPressMbti: () => void;
  onPressPersonality: (categoryType: string) => void;
};

type ItemProps = {
  thumbnail: ReactNode;
  title: string;
  description: string;
  backgroundColor?: string;
  width: number | '100%';
  onPress: () => void;
};

const PersonalityTestCardGridItem = ({
  thumbnail,
  title,
  description,
  backgroundColor,
  width,
  onPress,
}: ItemProps) => (
  <Touchable
    label={[title, description].filter(Boolean).join(', ')}
    onPress={onPress}
    style={({ pressed }) => [styles.card, { width, backgroundColor }, pressed && styles.pressed]}
  >
    {thumbnail}
    <View style={styles.texts}>
      <Typography variant="caption2LinkSb" color="black-op-40" numberOfLines={1}>
        {title}
      </Typography>
      {description !== '' && (
        <Typography variant="body1B" numberOfLines={2}>
          {description}
        </Typography>
      )}
    </View>
  </Touchable>
);

/** A person's MBTI type and the test results that their profile shows. */
export function PersonalityTestCardGrid({
  mbti,
  personalityTestDetails,
  onPressMbti,
  onPressPersonality,
}: PersonalityTestCardGridProps) {
  const { country, isJapan } = useCountry();
  const { width: windowWidth } = useWindowDimensions();
  const isAlone = personalityTestDetails.length === 0;
  const width = isAlone ? '100%' : (windowWidth - 2 * INSET - GAP) / 2;
  const look = getMbti(mbti, isAlone ? LONE_ICON_SIZE : ICON_SIZE);
  return (
    <View style={styles.grid}>
      <PersonalityTestCardGridItem
        thumbnail={isAlone ? look?.icon?.() : look?.smallIcon?.()}
        title="MBTI"
        description={getLocalizedMbtiText({ mbti, country }) ?? ''}
        backgroundColor={getQnaTestItem('mbti')?.cardItemBgColor}
        width={width}
        onPress={onPressMbti}
      />
      {personalityTestDetails.map(({ categoryType, title }) => {
        const test = getQnaTestItem(categoryType);
        return (
          <PersonalityTestCardGridItem
            key={categoryType}
            thumbnail={test?.simpleIcon?.({ width: ICON_SIZE, height: ICON_SIZE })}
            title={test?.getCategoryName(isJapan) ?? ''}
            description={title}
            backgroundColor={test?.cardItemBgColor}
            width={width}
            onPress={() => onPressPersonality(categoryType)}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, paddingHorizontal: INSET },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 86,
    paddingHorizontal: 12,
    borderRadius: 12,
  },
  pressed: { opacity: 0.6 },
  texts: { flex: 1, gap: 2 },
});
