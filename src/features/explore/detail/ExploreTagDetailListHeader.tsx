import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated';

import { useCountry } from '@/core/market';
import { getEditTagCategoryMap } from '@/features/profile-edit/flow/tagCategories';
import { onSeenLayout } from '@/platform/seenLayout';
import { ExploreTagReviewStarRatingSelector } from '@/ui/components/ExploreTagReviewStarRatingSelector';
import { getMbti } from '@/ui/components/getMbti';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { getTagDisplayName } from '../tags/getTagDisplayName';
import type { ExploreTagDetailParams } from './exploreTagDetailParams';
import { FriendsCount } from './FriendsCount';
import { MyTagReview } from './MyTagReview';
import { useExploreTagReviewAction } from './useExploreTagReviewAction';
import { useExploreTagState } from './useExploreTagState';
import { useRegisterTag } from './useRegisterTag';
import { useReviewFlow } from './useReviewFlow';

type ExploreTagDetailListHeaderProps = {
  routeParams: ExploreTagDetailParams;
  oppositeGenderCount: number;
  myReviewRating: number;
  myReviewComment: string;
  listHeaderHeight: number;
  scrollY: SharedValue<number>;
  calculateTriggerPoint: number;
  categoryBgColor: string;
  onLayoutMyReviewBox: (height: number) => void;
};

type Motion = Pick<
  ExploreTagDetailListHeaderProps,
  'scrollY' | 'calculateTriggerPoint' | 'categoryBgColor'
>;

/** The page's white without any of it. */
const CLEAR_WHITE = 'rgba(252, 252, 252, 0)';

/** The header gives way to the one that is fixed over it. */
function useListHeaderMotion({ scrollY, calculateTriggerPoint: end, categoryBgColor }: Motion) {
  return {
    whole: useAnimatedStyle(() => {
      const left = interpolate(scrollY.get(), [end - 16, end - 12], [1, 0], Extrapolation.CLAMP);
      return { opacity: left, transform: [{ translateY: -20 * (1 - left) }] };
    }),
    tag: useAnimatedStyle(() => ({
      backgroundColor: interpolateColor(
        scrollY.get(),
        [end - 16, end - 12],
        [categoryBgColor, MirvoColor.White],
      ),
    })),
    count: useAnimatedStyle(() => ({
      backgroundColor: interpolateColor(
        scrollY.get(),
        [end - 16, end - 14],
        [MirvoColor.White, CLEAR_WHITE],
      ),
    })),
  };
}

/** Scrolls with the people: the tag, what the user thinks of it, and how many people have it. */
export function ExploreTagDetailListHeader({
  routeParams,
  oppositeGenderCount,
  myReviewRating,
  myReviewComment,
  listHeaderHeight,
  onLayoutMyReviewBox,
  ...motion
}: ExploreTagDetailListHeaderProps) {
  const { country } = useCountry();
  const { tagId, category, emoji, name } = routeParams;
  const { isMbti, isMyTag, hasReviewed, ...myTags } = useExploreTagState({
    routeParams,
    myReviewRating,
  });
  const { handleRegisterTag, ...reviewActions } = useExploreTagReviewAction({ tagId });
  const registerTag = useRegisterTag({ routeParams, handleRegisterTag, ...myTags });
  const myReview = { rating: myReviewRating, comment: myReviewComment };
  const { selectorRef, heldRating, setHeldRating, submitRating, openReviewMenu } = useReviewFlow({
    routeParams,
    myReview,
    ...reviewActions,
  });
  const { whole, tag, count } = useListHeaderMotion(motion);

  const canBeAdded = !isMyTag && !isMbti;
  const displayName = getTagDisplayName({ ...routeParams, country });
  return (
    <Animated.View style={whole}>
      <Animated.View style={[styles.tag, { height: listHeaderHeight }, tag]}>
        <Touchable label={displayName} disabled={!canBeAdded} hitSlop={8} onPress={registerTag}>
          {isMbti ? (
            getMbti(name, 48)?.icon?.()
          ) : (
            <Typography fontFamily="PretendardMedium" fontSize={32} lineHeight={44}>
              {emoji}
            </Typography>
          )}
          {canBeAdded && (
            <View style={styles.badge}>
              <Icon name="CircleAdd" size={20} />
            </View>
          )}
        </Touchable>
        <Typography variant="caption1M" color="black-op-40">
          {getEditTagCategoryMap()[category].name}
        </Typography>
        <Typography variant="subtitleSb" align="center" numberOfLines={2}>
          {displayName}
        </Typography>
        {isMyTag && !hasReviewed && (
          <ExploreTagReviewStarRatingSelector
            ref={selectorRef}
            category={category}
            rating={heldRating}
            defaultScore={myReviewRating || undefined}
            onChangeRating={setHeldRating}
            onSubmit={(rating) => void submitRating(rating)}
            containerStyle={styles.stars}
          />
        )}
      </Animated.View>
      <View onLayout={onSeenLayout(({ height }) => onLayoutMyReviewBox(height))}>
        {isMyTag && hasReviewed && (
          <MyTagReview {...myReview} category={category} onPress={openReviewMenu} />
        )}
      </View>
      <Animated.View style={[styles.count, count]}>
        <FriendsCount count={oppositeGenderCount} />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  tag: {
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: 16,
    paddingBottom: 24,
  },
  badge: {
    position: 'absolute',
    right: -8,
    bottom: -2,
    borderRadius: 10,
    backgroundColor: MirvoColor.White,
  },
  stars: { marginTop: 12 },
  count: { paddingTop: 8 },
});
