import { StyleSheet, View } from 'react-native';

import {
  ExploreTagReviewComponent,
  type TagReviewValue,
} from '@/ui/components/ExploreTagReviewComponent';
import { Typography } from '@/ui/components/Typography';
import { Size } from '@/ui/tokens/sizes';

import type { OpenSheet } from '../sheetController';
import { thenClose } from '../thenClose';

export type ExploreTagReviewOptions = {
  /** The tag's emoji and name. */
  title: string;
  category: string;
  mode?: 'new' | 'edit';
  prevRating?: number;
  prevComment?: string;
  /** What the user wrote before the server refused it. */
  draft?: TagReviewValue;
  onPrimaryAction?: (review: TagReviewValue) => void | Promise<void>;
  onClose?: () => void;
};

export function useExploreTagReviewBottomSheet() {
  const openExploreTagReviewBottomSheet: OpenSheet<ExploreTagReviewOptions> = (
    { title, onPrimaryAction, onClose, ...review },
    host,
  ) => {
    const press = thenClose(host);
    host.open({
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
          onPressDone={(value) => press(() => onPrimaryAction?.(value))}
        />
      ),
      onClose,
    });
  };

  return { openExploreTagReviewBottomSheet };
}

const styles = StyleSheet.create({
  header: {
    height: Size.Navigation.HeaderHeight,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
  },
});
