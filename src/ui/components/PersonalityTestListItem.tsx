import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import { MirvoColor } from '@/ui/tokens/colors';

import { Chip } from './Chip';
import { Touchable } from './Touchable';
import { Typography } from './Typography';

/** One of the user's test results. */
export type PersonalityTestListEntry = {
  id: number;
  categoryType: string;
  /** What the test is called. */
  categoryTitle: string;
  /** What came out. */
  title: string;
  backgroundColor?: string;
  /** The result always shows on the profile. */
  isRequired?: boolean;
  icon: (size: number) => ReactNode;
};

type PersonalityTestListItemProps<Entry extends PersonalityTestListEntry> = {
  item: Entry;
  isPublic?: boolean;
  /** Tells with a chip whether the result shows on the profile. */
  isShowPublicTag?: boolean;
  rightComponent?: ReactNode;
  onPressItem: (item: Entry) => void;
  style?: StyleProp<ViewStyle>;
};

function VisibilityChip({ isRequired, isPublic }: { isRequired: boolean; isPublic: boolean }) {
  const { t } = useTranslation();
  const isShown = isRequired || isPublic;
  return (
    <Chip
      label={isRequired ? t('필수 공개.t') : isPublic ? t('공개.t') : t('비공개.t')}
      color={isShown ? 'mirvo-purple' : 'white'}
      containerStyle={[styles.chip, isShown && styles.publicChip]}
    />
  );
}

export function PersonalityTestListItem<Entry extends PersonalityTestListEntry>({
  item,
  isPublic = false,
  isShowPublicTag = false,
  rightComponent,
  onPressItem,
  style,
}: PersonalityTestListItemProps<Entry>) {
  const { categoryTitle, title, backgroundColor, isRequired = false } = item;
  return (
    <Touchable
      label={`${categoryTitle}, ${title}`}
      disabled={isRequired}
      onPress={() => onPressItem(item)}
      style={({ pressed }) => [styles.row, { backgroundColor }, pressed && styles.pressed, style]}
    >
      {item.icon(24)}
      <View style={styles.texts}>
        <Typography variant="caption2LinkSb" color="black-op-40" numberOfLines={1}>
          {categoryTitle}
        </Typography>
        <Typography variant="body1B" numberOfLines={1}>
          {title}
        </Typography>
      </View>
      {rightComponent ??
        (isShowPublicTag && <VisibilityChip isRequired={isRequired} isPublic={isPublic} />)}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 72,
    marginBottom: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
  },
  pressed: { opacity: 0.6 },
  texts: { flex: 1, gap: 2 },
  chip: { paddingHorizontal: 6, paddingVertical: 4, borderRadius: 6 },
  publicChip: { backgroundColor: MirvoColor.MirvoPalePurple },
});
