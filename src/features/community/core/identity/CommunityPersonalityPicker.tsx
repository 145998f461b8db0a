import { useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import { getQnaTestItem } from '@/people/personality-tests/qnaTestList';
import { Chip } from '@/ui/components/Chip';
import { PersonalityTestListItem } from '@/ui/components/PersonalityTestListItem';
import { MirvoColor } from '@/ui/tokens/colors';

import type { PersonalityTag } from './personalityTag';

type CommunityPersonalityPickerProps = {
  tagList: readonly PersonalityTag[];
  /** Without its type. */
  selectedTag: string;
  containerStyle?: StyleProp<ViewStyle>;
  onSelect: (tag: string) => void | Promise<void>;
};

/** The results among which a member chooses the one that others see. */
export function CommunityPersonalityPicker({
  tagList,
  selectedTag,
  containerStyle,
  onSelect,
}: CommunityPersonalityPickerProps) {
  const { t } = useTranslation();
  const [marked, setMarked] = useState(() => tagList.find(({ tag }) => tag === selectedTag)?.type);

  const rows = tagList.flatMap(({ type, tag }, index) => {
    const test = getQnaTestItem(type);
    // The MBTI type, which everybody has, isn't chosen here.
    if (!test || type === 'mbti') return [];
    return {
      id: index,
      categoryType: type,
      categoryTitle: test.getCategoryName(),
      title: tag,
      backgroundColor: test.cardItemBgColor,
      icon: (size: number) => test.simpleIcon?.({ width: size, height: size }),
    };
  });

  return (
    <View style={containerStyle}>
      {rows.map((row) => (
        <PersonalityTestListItem
          key={row.id}
          item={row}
          rightComponent={
            row.categoryType === marked && (
              <Chip
                label={t('선택.t')}
                containerStyle={{
                  paddingHorizontal: 6,
                  paddingVertical: 4,
                  borderRadius: 6,
                  backgroundColor: MirvoColor.MirvoPurple,
                }}
              />
            )
          }
          onPressItem={({ categoryType }) => {
            setMarked(categoryType);
            const chosen = tagList.find(({ type }) => type === categoryType);
            if (chosen) void onSelect(chosen.tag);
          }}
        />
      ))}
    </View>
  );
}
