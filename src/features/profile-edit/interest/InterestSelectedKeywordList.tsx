import { useImperativeHandle, useRef, type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type FlatList } from 'react-native';

import { SafeFlatList } from '@/ui/components/SafeFlatList';
import { TagItem, type Tag } from '@/ui/components/TagItem';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { useDelayedScroll, type DelayedScroll } from './useDelayedScroll';

type InterestSelectedKeywordListProps = {
  keywords: readonly string[];
  limit: number;
  onToggleKeywordSelection: (tag: Tag) => void;
  ref?: Ref<DelayedScroll>;
};

const INSET = 16;
const GAP = 8;

/** What has been chosen so far, in one line. */
export function InterestSelectedKeywordList({
  keywords,
  limit,
  onToggleKeywordSelection,
  ref,
}: InterestSelectedKeywordListProps) {
  const { t } = useTranslation();
  const list = useRef<FlatList<string>>(null);
  const scroll = useDelayedScroll(list);
  useImperativeHandle(ref, () => scroll);

  if (keywords.length === 0) return null;
  return (
    <View style={styles.strip}>
      <Typography variant="caption1LinkSb" color="black-op-40" style={styles.count}>
        {`${t('선택됨.t')} ${keywords.length}/${limit}`}
      </Typography>
      <SafeFlatList
        ref={list}
        horizontal
        data={keywords}
        keyExtractor={(keyword) => keyword}
        renderItem={({ item }) => (
          <TagItem
            type="outline"
            item={{ key: item, text: item, isSelected: true }}
            onPress={onToggleKeywordSelection}
          />
        )}
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
        ListFooterComponent={<View />}
        ListFooterComponentStyle={styles.end}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    gap: 8,
    paddingTop: 12,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderColor: MirvoColor.BlackOp05,
  },
  count: { paddingHorizontal: INSET },
  chips: { gap: GAP, paddingLeft: INSET },
  // Lists scroll to their last item or footer, and would leave a padding out of sight.
  end: { width: INSET, marginLeft: -GAP },
});
