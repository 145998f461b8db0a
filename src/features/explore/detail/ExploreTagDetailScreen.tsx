import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type FlatList } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { TagCard } from '@/core/api/records/match';
import { useCardOutcome } from '@/people/profile-card/useCardOutcome';
import { useLeavingRows } from '@/people/profile-card/useLeavingRows';
import { BasicFlatList } from '@/ui/components/BasicFlatList';
import { ScrollTopButton } from '@/ui/components/ScrollTopButton';
import { withRouteParams } from '@/ui/navigation/withRouteParams';
import { MirvoColor } from '@/ui/tokens/colors';

import { ExploreTagDetailEmptyView } from './ExploreTagDetailEmptyView';
import { ExploreTagDetailFixedHeader } from './ExploreTagDetailFixedHeader';
import { ExploreTagDetailListHeader } from './ExploreTagDetailListHeader';
import { ExploreTagDetailListItem } from './ExploreTagDetailListItem';
import { readExploreTagDetailParams, type ExploreTagDetailParams } from './exploreTagDetailParams';
import { ExploreTagDetailSkeleton } from './ExploreTagDetailSkeleton';
import { getHeaderGeometry } from './headerGeometry';
import { useExploreMatchTagCardList } from './useExploreMatchTagCardList';
import { useExploreTagDetailScrollAnimations } from './useExploreTagDetailScrollAnimations';
import { useExploreTagState } from './useExploreTagState';
import { useTagPeopleAction } from './useTagPeopleAction';

/** The people with one tag. */
function ExploreTagDetail(routeParams: ExploreTagDetailParams) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const { tagId, category } = routeParams;
  const { cardList, oppositeGenderCount, myReviewRating, myReviewComment, query } =
    useExploreMatchTagCardList({ tagId, enabled: true });
  const { isMyTag, hasReviewed } = useExploreTagState({ routeParams, myReviewRating });
  const [myReviewHeight, setMyReviewHeight] = useState(0);
  const { baseHeight, listHeaderHeight, triggerPoint } = getHeaderGeometry({
    top,
    hasStarSelector: isMyTag && !hasReviewed,
  });
  const { updateScrollAnimations, categoryBgColor, ...motion } =
    useExploreTagDetailScrollAnimations({
      triggerPoint,
      offset: isMyTag && hasReviewed ? myReviewHeight : 0,
      routeParams,
    });
  const { scrollY, calculateTriggerPoint } = motion;

  const list = useRef<FlatList<TagCard>>(null);
  const scrollToTop = () => list.current?.scrollToOffset({ offset: 0, animated: true });
  const openPerson = useTagPeopleAction(routeParams);
  const { holdRow, followOutcome } = useLeavingRows('ExploreMatchTagCardList');
  useCardOutcome(followOutcome);

  // What takes the list's place doesn't scroll, so the headers have to return by themselves.
  const hasRows = cardList.length > 0;
  useEffect(() => {
    if (!hasRows) scrollY.set(0);
  }, [hasRows, scrollY]);

  const header = (
    <ExploreTagDetailListHeader
      routeParams={routeParams}
      oppositeGenderCount={oppositeGenderCount}
      myReviewRating={myReviewRating}
      myReviewComment={myReviewComment}
      listHeaderHeight={listHeaderHeight}
      scrollY={scrollY}
      calculateTriggerPoint={calculateTriggerPoint}
      categoryBgColor={categoryBgColor}
      onLayoutMyReviewBox={setMyReviewHeight}
    />
  );
  return (
    <View style={styles.screen}>
      <BasicFlatList
        ref={list}
        query={query}
        data={cardList}
        keyExtractor={({ userId }) => String(userId)}
        renderItem={({ item, index }) => (
          <ExploreTagDetailListItem
            itemRef={holdRow(item.profileId)}
            category={category}
            item={item}
            index={index}
            onPressItem={(card) => void openPerson(card)}
          />
        )}
        headerComponent={header}
        skeletonComponent={<ExploreTagDetailSkeleton height={baseHeight} />}
        emptyComponent={
          <ExploreTagDetailEmptyView
            title={t('근처에 같은 태그를 가진 친구가 없습니다.t')}
            description={t('다른 태그로 탐색해 보세요.t')}
            renderTopArea={() => header}
            contentContainerStyle={styles.empty}
          />
        }
        onEndReachedThreshold={2}
        onScroll={updateScrollAnimations}
        scrollEventThrottle={16}
        bounces={false}
        overScrollMode="never"
        contentContainerStyle={{ paddingBottom: bottom + 16 }}
      />
      <ExploreTagDetailFixedHeader
        routeParams={routeParams}
        myReviewRating={myReviewRating}
        oppositeGenderCount={oppositeGenderCount}
        onPressHeader={scrollToTop}
        {...motion}
      />
      <ScrollTopButton
        scrollY={scrollY}
        triggerPoint={calculateTriggerPoint}
        bottom={bottom + 16}
        onPress={scrollToTop}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: MirvoColor.White },
  // The line with the number of people counts as part of the free space.
  empty: { marginTop: -44 },
});

export const ExploreTagDetailScreen = withRouteParams(readExploreTagDetailParams, ExploreTagDetail);
