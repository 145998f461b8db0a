import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import type { RatingSectionProps } from './ratingSectionProps';
import { GivenRatingText, RatingFrame } from './RatingFrame';

const STARS = [1, 2, 3, 4, 5];
const POINTS_OF_STAR = 20;
/** More stars than this say that the viewer likes the person. */
const MOST_STARS_DOWN = 3;

export function ProfileCardStarRatingSection({
  ratingLogic,
  isShowRatingSection,
  containerStyle,
}: RatingSectionProps) {
  const { t } = useTranslation();
  const [selected, setSelected] = useState(0);
  const { myRating, nickname, isLoading, handleRatingUp, handleRatingDown } = ratingLogic;

  const handlePressStar = (star: number) => {
    setSelected(star);
    const score = star * POINTS_OF_STAR;
    return star > MOST_STARS_DOWN ? handleRatingUp('up', score) : handleRatingDown(score);
  };

  if (myRating?.score) {
    return (
      <RatingFrame nickname={nickname} containerStyle={containerStyle}>
        <View accessible style={[styles.row, styles.given]}>
          <Icon name="FilledStar" size={16} color={MirvoColor.MirvoPurple} />
          <Typography variant="body3M" color="mirvo-purple">
            {myRating.score / POINTS_OF_STAR}
          </Typography>
          <GivenRatingText />
        </View>
      </RatingFrame>
    );
  }
  if (!isShowRatingSection) return null;
  return (
    <RatingFrame nickname={nickname} containerStyle={containerStyle}>
      <View style={[styles.row, styles.stars]}>
        {STARS.map((star) => (
          <Touchable
            key={star}
            label={t('별 {{total}}개 중 {{value}}개.t', { total: STARS.length, value: star })}
            disabled={isLoading}
            hitSlop={{ left: 8, right: 8, top: 4, bottom: 4 }}
            onPress={() => handlePressStar(star)}
          >
            {star <= selected ? (
              <Icon name="FilledStar" size={40} color={MirvoColor.MirvoPurple} />
            ) : (
              <Icon name="OutlineStar" size={40} color={MirvoColor.BlackOp20} />
            )}
          </Touchable>
        ))}
      </View>
    </RatingFrame>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 40 },
  given: { gap: 2 },
  stars: { gap: 16 },
});
