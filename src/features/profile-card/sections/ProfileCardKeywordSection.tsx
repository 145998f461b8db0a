import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';

import { ProfileCardChip, ProfileCardChipGroup } from './ProfileCardChip';
import { ProfileCardSection } from './ProfileCardSection';

const KEYWORD_HIGHLIGHT_COLOR = MirvoColor.MirvoPalePurple;

type ProfileCardKeywordSectionProps = {
  title: string;
  leftIcon?: ReactNode;
  keywords: readonly string[];
  /** The viewer's own. */
  highlightedKeywords?: readonly string[];
  containerStyle?: StyleProp<ViewStyle>;
};

export function ProfileCardKeywordSection({
  keywords,
  highlightedKeywords = [],
  ...sectionProps
}: ProfileCardKeywordSectionProps) {
  if (keywords.length === 0) return null;
  return (
    <ProfileCardSection {...sectionProps}>
      <ProfileCardChipGroup>
        {keywords.map((keyword) => (
          <ProfileCardChip
            key={keyword}
            backgroundColor={
              highlightedKeywords.includes(keyword) ? KEYWORD_HIGHLIGHT_COLOR : undefined
            }
          >
            {keyword}
          </ProfileCardChip>
        ))}
      </ProfileCardChipGroup>
    </ProfileCardSection>
  );
}
