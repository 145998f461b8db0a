import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { STAR_RATING_COLOR } from './starRatingColor';
import { Typography } from './Typography';

type StarRatingLabelProps = {
  /** 0 to 5. */
  rating: number;
  ratingText?: string;
  comment?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

const stars = [1, 2, 3, 4, 5];

/** A review to read. */
export function StarRatingLabel({
  rating,
  ratingText,
  comment,
  containerStyle,
}: StarRatingLabelProps) {
  const { t } = useTranslation();
  return (
    <View style={[styles.column, containerStyle]}>
      <View style={styles.row}>
        <View
          role="img"
          aria-label={t('별 {{total}}개 중 {{value}}개.t', { total: stars.length, value: rating })}
          style={styles.row}
        >
          {stars.map((star) => (
            <Icon
              key={star}
              name="FilledStar"
              size={16}
              color={star <= rating ? STAR_RATING_COLOR : MirvoColor.PureBlack}
              style={star > rating && styles.empty}
            />
          ))}
        </View>
        {ratingText ? (
          <Typography variant="caption1M" color="black-op-40">
            {ratingText}
          </Typography>
        ) : null}
      </View>
      {comment ? <Typography variant="body3M">{comment}</Typography> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // A translucent colour would show twice where a star's line lies on its body.
  empty: { opacity: 0.1 },
  column: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
