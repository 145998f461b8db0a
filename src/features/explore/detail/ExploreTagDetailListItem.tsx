import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import type { TagCard } from '@/core/api/records/match';
import type { TagCategory } from '@/core/api/records/tag';
import { useCountry } from '@/core/market';
import { useMyProfile, useSession } from '@/core/session';
import type { RemovableHandle } from '@/people/cards/UserCardRemovableWrapper';
import { UserListItem } from '@/people/cards/UserListItem';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { ExploreTagReviewRatingLabel } from './ExploreTagReviewRatingLabel';
import { getPersonLine } from './personLine';

type ExploreTagDetailListItemProps = {
  itemRef?: Ref<RemovableHandle>;
  category: TagCategory;
  item: TagCard;
  index: number;
  onPressItem: (item: TagCard) => void;
};

/** Somebody with the tag, and what they think of it. */
export function ExploreTagDetailListItem({
  itemRef,
  category,
  item,
  index,
  onPressItem,
}: ExploreTagDetailListItemProps) {
  const { t } = useTranslation();
  const { gender } = useSession();
  const { country } = useCountry();
  const { data: me } = useMyProfile();
  const { profile: person, review, isProfileUnlock } = item;
  const { nickname, age } = person.profile;
  const { common, contents } = getPersonLine(
    { gender, country, tags: me?.data.profile.property },
    person.profile,
  );

  return (
    <UserListItem
      itemRef={itemRef}
      item={person}
      index={index}
      mainText={{ contents: [{ text: nickname }, { text: `${age}${t('세.t')}`, flexShrink: 0 }] }}
      subText={{ contents }}
      subText1PrefixComponent={
        common && (
          <Icon
            name={common === 'interests' ? 'UpFilled' : 'DownFilled'}
            size={16}
            color={MirvoColor.MirvoPurple}
          />
        )
      }
      isProfileUnlock={isProfileUnlock}
      showConnectingDot
      message={
        category !== 'mbti' && review
          ? {
              wrapperStyle: styles.reviewRow,
              style: styles.review,
              content: <ExploreTagReviewRatingLabel {...review} category={category} />,
            }
          : undefined
      }
      onPressItem={() => onPressItem(item)}
    />
  );
}

const styles = StyleSheet.create({
  reviewRow: { paddingHorizontal: 16, paddingBottom: 12 },
  review: {
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 16,
    borderTopLeftRadius: 2,
  },
});
