import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import type { TagReview } from '@/core/api/records/match';
import type { TagCategory } from '@/core/api/records/tag';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { ExploreTagReviewRatingLabel } from './ExploreTagReviewRatingLabel';

type MyTagReviewProps = TagReview & { category: TagCategory; onPress: () => void };

/** What the user thinks of the tag; a press changes it. */
export function MyTagReview({ onPress, ...review }: MyTagReviewProps) {
  const { t } = useTranslation();
  return (
    <Touchable label={t('내 평가.t')} onPress={onPress} style={styles.block}>
      <View style={styles.heading}>
        <Typography variant="bigBody1B">{t('내 평가.t')}</Typography>
      </View>
      <View style={styles.bubble}>
        <View style={styles.review}>
          <ExploreTagReviewRatingLabel {...review} />
        </View>
        <Icon name="EditPen" size={20} color={MirvoColor.BlackOp40} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: 16, backgroundColor: MirvoColor.White },
  heading: { height: 44, justifyContent: 'center' },
  bubble: {
    flexDirection: 'row',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderTopLeftRadius: 2,
    borderColor: MirvoColor.Gray300,
  },
  review: { flex: 1 },
});
