import { BottomSheetFlatList, type BottomSheetFlatListMethods } from '@gorhom/bottom-sheet';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { NearbyCard } from '@/core/api/records/match';
import { useSession } from '@/core/session';
import { sleep } from '@/core/sleep';
import { useCardOutcome } from '@/people/profile-card/useCardOutcome';
import { useLeavingRows } from '@/people/profile-card/useLeavingRows';
import { ActivitySpinner } from '@/ui/components/ActivitySpinner';
import { StatusView } from '@/ui/components/StatusView';

import type { NearbyCardList } from '../data/useNearbyCardList';
import { NearbyBottomSheetListFooter } from './NearbyBottomSheetListFooter';
import { NearbyBottomSheetListHeader } from './NearbyBottomSheetListHeader';
import { NearbyBottomSheetListInfoView } from './NearbyBottomSheetListInfoView';
import { NearbyBottomSheetListItem } from './NearbyBottomSheetListItem';
import { NearbyBottomSheetListSkeleton } from './NearbyBottomSheetListSkeleton';
import { useNearbyPersonAction } from './useNearbyPersonAction';

/** Lets the list arrive at its top before the new people stand there. */
const SCROLL_MS = 500;

export type NearbyBottomSheetCardListProps = Omit<NearbyCardList, 'isErrorCardList'> & {
  selectedHexId?: string;
  selectedNearbyDistrict: string;
  /** Given while there is nobody to see because loading has failed. */
  onRetry?: () => void;
  handleToggleReloadCardListBtn: (isShown: boolean) => void;
};

/** The people of the chosen cell. */
export function NearbyBottomSheetCardList({
  selectedHexId,
  selectedNearbyDistrict,
  onRetry,
  nearbyCardList = [],
  nearbyCardListCreatedAt,
  hasCardListCache,
  isEmptyCardList,
  isLoadingCardList,
  isFetchingNextPageCardList,
  hasNextPageCardList,
  fetchNextPageCardList,
  updateNearbyMatchCardListCache,
  consumeItemAndFetchNearbyMatchCards,
  handleToggleReloadCardListBtn,
}: NearbyBottomSheetCardListProps) {
  const { gender } = useSession();
  const list = useRef<BottomSheetFlatListMethods>(null);
  const [highlightedIds, setHighlightedIds] = useState<number[]>([]);
  const [isFindingMore, setIsFindingMore] = useState(false);
  const [shownHexId, setShownHexId] = useState(selectedHexId);
  if (shownHexId !== selectedHexId) {
    setShownHexId(selectedHexId);
    setHighlightedIds([]);
  }

  const scrollToTop = () => list.current?.scrollToOffset({ offset: 0, animated: true });
  useEffect(scrollToTop, [selectedHexId]);

  const openPerson = useNearbyPersonAction({
    selectedHexId,
    onOpen: ({ id }) => setHighlightedIds((ids) => ids.filter((other) => other !== id)),
  });
  const { holdRow, followOutcome } = useLeavingRows('NearbyCardList');
  useCardOutcome(followOutcome);

  /** Until these people are paid for or refused, another press would offer them once more. */
  const isBuying = useRef(false);
  const findMore = async () => {
    if (selectedHexId === undefined || isBuying.current) return;
    isBuying.current = true;
    // A failure means that the user has left, or has been told why.
    const found = await consumeItemAndFetchNearbyMatchCards({ targetHexId: selectedHexId }).catch(
      () => undefined,
    );
    isBuying.current = false;
    if (!found) return;
    const { cards } = found;
    setIsFindingMore(true);
    scrollToTop();
    setHighlightedIds(cards.map(({ id }) => id));
    await sleep(SCROLL_MS);
    updateNearbyMatchCardListCache({ targetHexId: selectedHexId, cards });
    setIsFindingMore(false);
  };

  if (onRetry) return <StatusView.NetworkError onRetry={onRetry} />;
  if (isLoadingCardList || !hasCardListCache) return <NearbyBottomSheetListSkeleton />;
  if (isEmptyCardList) {
    return (
      <NearbyBottomSheetListInfoView
        title="현 위치에서 친구를 찾지 못했어요"
        description="지도를 움직여 다른 동네를 찾아보세요"
      />
    );
  }
  return (
    <View style={styles.body}>
      <NearbyBottomSheetListHeader
        key={nearbyCardListCreatedAt}
        title={`${selectedNearbyDistrict || '동네'} 친구`}
        createdAt={nearbyCardListCreatedAt}
        handleToggleReloadCardListBtn={handleToggleReloadCardListBtn}
      />
      {isFindingMore && <ActivitySpinner />}
      <BottomSheetFlatList
        ref={list}
        data={nearbyCardList}
        keyExtractor={({ id }: NearbyCard) => `list-item-${id}`}
        renderItem={({ item, index }: { item: NearbyCard; index: number }) => (
          <NearbyBottomSheetListItem
            itemRef={holdRow(item.profileId)}
            item={item}
            index={index}
            showConnectingDot={gender === 'M'}
            isHighlightItem={highlightedIds.includes(item.id)}
            onPressItem={(card) => void openPerson(card)}
          />
        )}
        showsVerticalScrollIndicator={false}
        onEndReachedThreshold={0.7}
        onEndReached={() => {
          if (hasNextPageCardList && !isFetchingNextPageCardList) fetchNextPageCardList();
        }}
        ListFooterComponent={
          <>
            {isFetchingNextPageCardList && <ActivitySpinner />}
            <NearbyBottomSheetListFooter onPress={() => void findMore()} />
          </>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ body: { flex: 1 } });
