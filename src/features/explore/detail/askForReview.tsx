import { StyleSheet, View } from 'react-native';

import {
  ExploreTagReviewComponent,
  type TagReviewValue,
} from '@/ui/components/ExploreTagReviewComponent';
import { Typography } from '@/ui/components/Typography';
import type { BottomSheetOperations } from '@/ui/sheets';
import { Size } from '@/ui/tokens/sizes';

type ReviewQuestion = {
  /** The tag's emoji and name. */
  title: string;
  category: string;
  mode?: 'new' | 'edit';
  prevRating?: number;
  prevComment?: string;
  /** What the user wrote before the server refused it. */
  draft?: TagReviewValue;
};

export const askForReview = (
  sheets: Pick<BottomSheetOperations, 'ask'>,
  { title, ...review }: ReviewQuestion,
) =>
  sheets.ask<{ action: 'primary'; value: TagReviewValue }>((choose, close) => ({
    HeaderComponent: (
      <View style={styles.header}>
        <Typography variant="bigBody1B" role="heading" numberOfLines={1}>
          {title}
        </Typography>
      </View>
    ),
    Body1Component: (
      <ExploreTagReviewComponent
        {...review}
        onPressDone={(value) => {
          choose({ action: 'primary', value });
          close();
        }}
      />
    ),
  }));

const styles = StyleSheet.create({
  header: {
    height: Size.Navigation.HeaderHeight,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
  },
});
