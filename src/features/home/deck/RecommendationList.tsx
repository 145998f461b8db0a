import { Image } from 'expo-image';
import { useScrollToTop } from 'expo-router';
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { useParams } from '@/core/navigation/useParams';
import { sleep } from '@/core/sleep';
import { getFullCardStyles } from '@/people/cards/getFullCardStyles';
import { readProfileCardOutcome } from '@/people/profile-card/profileCardReturn';
import type { ProfileCardOutcome } from '@/people/profile-card/profileCardReturn';
import { CountryVariant } from '@/ui/components/CountryVariant';
import { RefreshControl } from '@/ui/components/RefreshControl';
import { SafeFlatList } from '@/ui/components/SafeFlatList';
import { StatusView } from '@/ui/components/StatusView';
import { useIsFocused } from '@/ui/hooks/useIsFocused';

import { getSideSpace } from '../getSideSpace';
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

/** The user sees the card in its place once more before it leaves. */
const OUTCOME_DELAY = 600;
const SPINNER_REST = 200;

/** The cards of the day, below `bannerComponent`. */
export function RecommendationList({ bannerComponent }: { bannerComponent?: ReactNode }) {
  const data = useMatchRecommendationData({ enabled: true });
  const { recommendationCardList: cards, recommendationRefetch } = data;
  const {
    cardListRef,
    cardItemsRef,
    navigateToUserProfile,
    navigateToIrregularRecommendation,
    removeCardDataWithAnimation,
    passUserCard,
    likeAndSparkUserCard,
  } = useMatchRecommendationAction();
  const [refreshing, setRefreshing] = useState(false);
  useScrollToTop(cardListRef);

  const photos = cards.flatMap(({ data: { profile } }) => profile.profile.images[0]?.path ?? []);
  const photoList = photos.join('\n');
  useEffect(() => {
    // A card whose photo isn't there in time loads it by itself.
    if (photoList) Image.prefetch(photoList.split('\n')).catch(() => undefined);
  }, [photoList]);

  const refreshOnFocus = useEffectEvent(() => {
    const isUsedUp = data.getCachedRecommendationCardCount() === 0;
    // Nobody can pull the placeholders of a deck that takes longer than the automatic refetches.
    if (isUsedUp || data.isWaitingError) void recommendationRefetch();
    void data.irregularRefetch();
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) refreshOnFocus();
  }, [isFocused]);

  const outcome = readProfileCardOutcome(useParams());
  const finishOutcome = useEffectEvent(({ action, profileId }: ProfileCardOutcome) => {
    const cardItemIndex = cards.findIndex((card) => card.data.profileId === profileId);
    const card = { cardItemIndex, profileId };
    if (action === 'block') void passUserCard(card);
    if (action === 'send-like' || action === 'send-special-like')
      removeCardDataWithAnimation({ ...card, direction: 'right' });
  });
  const { action, profileId } = outcome ?? {};
  useEffect(() => {
    // Another card that leaves meanwhile clears the parameters; this one has to leave all the same.
    if (action && profileId)
      void sleep(OUTCOME_DELAY).then(() => finishOutcome({ action, profileId }));
  }, [action, profileId]);

  const refresh = async () => {
    setRefreshing(true);
    await recommendationRefetch();
    await sleep(SPINNER_REST);
    setRefreshing(false);
  };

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
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={() => void refresh()} />}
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
      renderItem={({ item, index }) => (
        <RecommendationRow
          // A new deck counts its cards from 0 again.
          key={item.data.id}
          ref={(row) => {
            cardItemsRef.current[index] = row;
          }}
          rowHeight={fullHeight}
          paddingHorizontal={paddingHorizontal}
          index={index}
          item={item}
          height={height}
          borderRadius={borderRadius}
          navigateToUserProfile={(card) => void navigateToUserProfile(card)}
          passUserCard={(card) => void passUserCard(card)}
          likeAndSparkUserCard={(card) => void likeAndSparkUserCard(card)}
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
