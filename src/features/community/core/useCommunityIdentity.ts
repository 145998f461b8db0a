import { useState } from 'react';

import type { CommunityCategory } from '@/core/api/records/community';

import { splitPersonalityTag } from './identity/personalityTag';
import { useCategoryPicker } from './identity/useCategoryPicker';
import { usePersonalityTagPicker } from './identity/usePersonalityTagPicker';
import { useCommunityMetadataQuery } from './useCommunityMetadataQuery';
import { useCommunityUserQuery } from './useCommunityUserQuery';

type IdentityOptions = {
  /** The category of the post that is written or read. */
  initialCategoryId?: number;
  enabled?: boolean;
};

/** How others see the user beside what they write, and what of it they can change there. */
export function useCommunityIdentity({ initialCategoryId, enabled = true }: IdentityOptions) {
  const { data: metadata } = useCommunityMetadataQuery({ enabled });
  const { data: user } = useCommunityUserQuery({ enabled });
  const [picked, setPicked] = useState<CommunityCategory>();
  const pickCategory = useCategoryPicker();
  const pickTag = usePersonalityTagPicker();

  const categories = metadata?.categories ?? [];
  const category = picked ?? categories.find(({ id }) => id === initialCategoryId);
  const choice = category && user?.personalityTags[category.name];

  return {
    nickname: user?.nickname,
    category: category && {
      ...category,
      /** Who can't write in the spicy category has nothing to choose from. */
      enabledPicker: user?.personalityTags.spicy !== undefined,
      openPicker: async () => {
        const outcome = await pickCategory(categories);
        if (outcome.action === 'selected') setPicked(outcome.value);
        return outcome;
      },
    },
    personality: choice && {
      typeTag: choice.selectedTag,
      enabledPicker:
        splitPersonalityTag(choice.selectedTag).type !== 'mbti' && choice.availableTags.length > 1,
      openPicker: () => pickTag(category.name, choice),
    },
  };
}
