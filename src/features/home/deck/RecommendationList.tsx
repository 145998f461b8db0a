import { Image } from 'expo-image';
import { useScrollToTop } from 'expo-router';
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import { getFullCardStyles } from '@/people/cards/getFullCardStyles';
import { getSideSpace } from '@/people/cards/getSideSpace';
import { useCardOutcome } from '@/people/profile-card/useCardOutcome';
import { CountryVariant } from '@/ui/components/CountryVariant';
import { RefreshControl } from '@/ui/components/RefreshControl';
import { SafeFlatList } from '@/ui/components/SafeFlatList';
import { StatusView } from '@/ui/components/StatusView';
import { useIsFocused } from '@/ui/hooks/useIsFocused';
import { useRefreshControl } from '@/ui/hooks/useRefreshControl';

import { IrregularStatusPanel } from './IrregularStatusPanel';
import { RecommendationEmptyCard } from './RecommendationEmptyCard';
import { RecommendationRow } from './RecommendationRow';
import { RecommendationSkeleton } from './RecommendationSkeleton';
import { useMatchRecommendationAction } from './useMatchRecommendationAction';
import { useMatchRecommendationData } from './useMatchRecommendationData';

const { height, fullHeight, borderRadius, paddingHorizontal, gap } = getFullCardStyles({
  paddingHorizontal: getSideSpace(12),
  gap: 16,
});

/** The cards of the day, below `bannerComponent`. */
export function RecommendationList({ bannerComponent }: { bannerComponent?: ReactNode }) {
  const data = useMatchRecommendationData({ enabled: true });
  const { recommendationCardList: cards, recommendationRefetch } = data;
  const {
    cardListRef,
    holdRow,
    slideOut,
    navigateToIrregularRecommendation,
    openCard,
    passCard,
    likeCard,
    sparkCard,
  } = useMatchRecommendationAction();
  const { isRefreshing, handleRefresh } = useRefreshControl({
    onRefetch: recommendationRefetch,
    spinnerRest: 200,
  });
  useScrollToTop(cardListRef);

  const photos = cards.flatMap(({ data: { profile } }) => profile.profile.images[0]?.path ?? []);
  const photoList = photos.join('\n');
  useEffect(() => {
    // A card whose photo isn't there in time loads it by itself.
    if (photoList) Image.prefetch(photoList.split('\n')).catch(() => undefined);
  }, [photoList]);

  const renew = () => {
    const isUsedUp = data.getCachedRecommendationCardCount() === 0;
    // Nobody can pull the placeholders of a deck that takes longer than the automatic refetches.
    if (isUsedUp || data.isWaitingError) void recommendationRefetch();
    void data.irregularRefetch();
  };
  const refreshOnFocus = useEffectEvent(renew);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) refreshOnFocus();
  }, [isFocused]);
  // New people may have come while the app was away.
  useAppForegroundBackground({ enabled: isFocused, onForeground: renew });

  useCardOutcome(({ action, profileId }) => {
    const card = cards.find(({ data: { profileId: id } }) => id === profileId);
    if (action === 'block' && card) void passCard(card);
    else if (action !== 'accept-like') slideOut(profileId, 'right');
  });

  if (data.isLoading || data.isWaitingError) {
    return (
      <RecommendationSkeleton
        height={height}
        borderRadius={borderRadius}
        containerStyle={{ paddingTop: 8, paddingHorizontal, gap }}
      />
    );
  }
  if (data.isError) {
    return (
      <StatusView.NetworkError
        isLoading={data.isFetching}
        onRetry={() => void recommendationRefetch()}
      />
    );
  }

  return (
    <SafeFlatList
      ref={cardListRef}
      data={cards}
      keyExtractor={({ index }) => String(index)}
      getItemLayout={(_cards, index) => ({
        length: fullHeight,
        offset: fullHeight * index,
        index,
      })}
      initialNumToRender={2}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      refreshControl={
        <RefreshControl refreshing={isRefreshing} onRefresh={() => void handleRefresh()} />
      }
      ListHeaderComponent={
        <>
          {bannerComponent}
          {cards.length === 0 && <RecommendationEmptyCard containerStyle={styles.finished} />}
        </>
      }
      ListFooterComponent={
        <CountryVariant
          KR={
            <IrregularStatusPanel
              list={data.irregularStatusList ?? []}
              onPressItem={navigateToIrregularRecommendation}
              containerStyle={styles.panel}
            />
          }
        />
      }
      renderItem={({ item }) => (
        <RecommendationRow
          // A new deck counts its cards from 0 again.
          key={item.data.id}
          ref={holdRow(item.data.profileId)}
          rowHeight={fullHeight}
          paddingHorizontal={paddingHorizontal}
          person={item.data.profile}
          height={height}
          borderRadius={borderRadius}
          onPressCard={() => void openCard(item)}
          onPressPass={() => void passCard(item)}
          onPressLike={() => void likeCard(item)}
          onPressSpark={() => void sparkCard(item)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 8 },
  finished: { marginHorizontal: paddingHorizontal, marginBottom: gap },
  panel: { marginHorizontal: paddingHorizontal, marginBottom: gap },
});
