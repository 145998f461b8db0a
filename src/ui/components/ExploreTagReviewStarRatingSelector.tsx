import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';

import { STAR_RATING_COLOR } from './starRatingColor';
import { StarRatingSelector, type StarRatingSelectorProps } from './StarRatingSelector';
import { getTagReviewKey } from './tagReviewTexts';
import { Typography } from './Typography';

type TagRatingProps = Omit<StarRatingSelectorProps, 'ratingValues' | 'onChange'> & {
  category: string;
  /** 0 for none. */
  rating: number;
  onChangeRating: (rating: number) => void;
};

const ratingValues = [1, 2, 3, 4, 5];

/** Five stars for a tag, with their meaning for its category underneath. */
export function ExploreTagReviewStarRatingSelector({
  category,
  rating,
  onChangeRating,
  containerStyle,
  ...selectorProps
}: TagRatingProps) {
  const { t } = useTranslation();
  const key = getTagReviewKey({ rating, category });
  return (
    <View style={[styles.column, containerStyle]}>
      <StarRatingSelector
        emptyColor={MirvoColor.BlackOp20}
        filledColor={STAR_RATING_COLOR}
        enableFlickering={false}
        {...selectorProps}
        ratingValues={ratingValues}
        onChange={(value = 0) => onChangeRating(value)}
      />
      <Typography variant="caption1M" color="black-op-40" align="center" style={styles.label}>
        {key && t(key)}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  label: { height: 18, lineHeight: 18 },
});
