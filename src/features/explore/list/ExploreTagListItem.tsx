import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { ExploreTagItem } from '@/core/api/records/tag';
import { useCountry } from '@/core/market';
import { getEditTagCategoryMap } from '@/features/profile-edit/flow/tagCategories';
import { Chip } from '@/ui/components/Chip';
import { createHighlightedTextFromMatches } from '@/ui/components/createHighlightedTextFromMatches';
import { Dot } from '@/ui/components/Dot';
import { getMbti } from '@/ui/components/getMbti';
import { ProfileAvatar } from '@/ui/components/ProfileAvatar';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { getTagDisplayName } from '../tags/getTagDisplayName';
import {
  EXPLORE_TAG_LIST_ITEM_EMOJI_SIZE,
  EXPLORE_TAG_LIST_ITEM_HEIGHT,
} from './exploreTagListSizes';
import { formatCompactNumber } from './formatCompactNumber';

/** The pictures are addresses, or the app's own where the list is only an example. */
export type ListedTag = Omit<ExploreTagItem, 'profileImages'> & {
  profileImages: readonly ComponentProps<typeof ProfileAvatar>['uri'][];
};

export type PressTag = (pressed: { item: ListedTag; index: number }) => void;

const FACES = 3;
const FACE_SIZE = 20;
const FACE_OVERLAP = 6;

type NameProps = Pick<ListedTag, 'category' | 'name' | 'matches'> & { displayName: string };

/** With the characters marked that the user has searched for. */
function TagName({ category, name, displayName, matches }: NameProps) {
  // A personality type's code can stand behind its title.
  const shift = category === 'mbti' ? Math.max(displayName.indexOf(name.toUpperCase()), 0) : 0;
  const text = createHighlightedTextFromMatches({
    text: displayName,
    matches: matches?.map(({ indices }) => ({
      indices: indices.map(([start, end]) => [start + shift, end + shift] as const),
    })),
  });
  return (
    <Typography variant="bigBody1B" numberOfLines={1} style={styles.shrinking}>
      {typeof text === 'string'
        ? text
        : text.map(({ char, isMatched }, position) => (
            <Typography
              key={position}
              variant="bigBody1B"
              color={isMatched ? 'mirvo-purple' : 'black'}
            >
              {char}
            </Typography>
          ))}
    </Typography>
  );
}

const Faces = ({ pictures }: { pictures: ListedTag['profileImages'] }) => (
  <View style={styles.faces}>
    {pictures.slice(0, FACES).map((picture, place) => (
      <ProfileAvatar
        key={place}
        uri={picture}
        size={FACE_SIZE}
        borderWidth={0.5}
        borderColor={MirvoColor.Gray300}
        containerStyle={[{ zIndex: FACES - place }, place > 0 && styles.nextFace]}
      />
    ))}
  </View>
);

type ExploreTagListItemProps = {
  item: ListedTag;
  index: number;
  containerStyle?: StyleProp<ViewStyle>;
  onPressItem?: PressTag;
};

export function ExploreTagListItem({
  item,
  index,
  containerStyle,
  onPressItem,
}: ExploreTagListItemProps) {
  const { t } = useTranslation();
  const { country } = useCountry();
  const { name, category, emoji, isPopular, newCount, totalCount, profileImages, matches } = item;
  const { name: categoryName, backgroundColor } = getEditTagCategoryMap()[category];
  const displayName = getTagDisplayName({ name, category, country });
  const total = totalCount ? formatCompactNumber(totalCount, t('명.t')) : '';
  const news = newCount ? `NEW ${newCount}` : '';

  const content = (
    <>
      <View style={[styles.emojiBox, { backgroundColor }]}>
        {category === 'mbti' ? (
          getMbti(name, 48)?.icon?.()
        ) : (
          <Typography fontFamily="PretendardMedium" fontSize={32} lineHeight={44}>
            {emoji}
          </Typography>
        )}
      </View>
      <View style={styles.texts}>
        <Typography variant="caption1M" numberOfLines={1}>
          {categoryName}
        </Typography>
        <View style={styles.line}>
          <TagName {...{ category, name, displayName, matches }} />
          {isPopular && (
            <Chip label={t('인기.t')} color="mirvo-purple" containerStyle={styles.popularChip} />
          )}
        </View>
        {(profileImages.length > 0 || total !== '' || news !== '') && (
          <View style={styles.line}>
            <Faces pictures={profileImages} />
            {total !== '' && (
              <Typography variant="subButtonSb" color="black-op-40" style={styles.total}>
                {total}
              </Typography>
            )}
            {news !== '' && (
              <>
                <Dot size={2} color={MirvoColor.BlackOp40} />
                <Typography variant="subButtonSb" color="noti-magenta">
                  {news}
                </Typography>
              </>
            )}
          </View>
        )}
      </View>
    </>
  );

  const style = [styles.row, containerStyle];
  if (!onPressItem) return <View style={style}>{content}</View>;
  return (
    <Touchable
      label={[categoryName, displayName, total, news].filter(Boolean).join(', ')}
      onPress={() => onPressItem({ item, index })}
      style={style}
    >
      {({ pressed }) => (
        <>
          {content}
          {pressed && <View style={styles.veil} />}
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: EXPLORE_TAG_LIST_ITEM_HEIGHT,
    paddingHorizontal: 16,
    backgroundColor: MirvoColor.White,
  },
  emojiBox: {
    width: EXPLORE_TAG_LIST_ITEM_EMOJI_SIZE,
    height: EXPLORE_TAG_LIST_ITEM_EMOJI_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center' },
  shrinking: { flexShrink: 1 },
  popularChip: {
    marginLeft: 6,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: MirvoColor.MirvoPurpleOp10,
  },
  faces: { flexDirection: 'row' },
  nextFace: { marginLeft: -FACE_OVERLAP },
  total: { marginLeft: 4 },
  veil: {
    ...StyleSheet.absoluteFill,
    backgroundColor: MirvoColor.BlackOp03,
    pointerEvents: 'none',
  },
});
