import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { IrregularTheme } from '@/core/api/records/recommendation';
import { sleep } from '@/core/sleep';
import { ActivitySpinner } from '@/ui/components/ActivitySpinner';
import { QueryView } from '@/ui/components/QueryView';
import { Stack } from '@/ui/components/Stack';
import { useIsFocused } from '@/ui/hooks/useIsFocused';
import { getSideSpace } from '@/people/cards/getSideSpace';

import { getSimpleCardStyles } from './getSimpleCardStyles';
import { IrregularActionButtonBox } from './IrregularActionButtonBox';
import { IrregularEmptyCard } from './IrregularEmptyCard';
import { IrregularSkeleton } from './IrregularSkeleton';
import { IrregularUserCard } from './IrregularUserCard';
import { useIrregularRecommendationAction } from './useIrregularRecommendationAction';
import { useIrregularRecommendationData } from './useIrregularRecommendationData';

const { paddingHorizontal, ...cardSize } = getSimpleCardStyles({
  paddingHorizontal: getSideSpace(16),
  gap: 11,
});
const { width, height, borderRadius } = cardSize;

/** Lets the list reach its top, where the new people come in. */
const PAUSE_BEFORE_NEW_CARDS = 500;

/** The people of one theme, and a way to more of them. */
export function IrregularCardList({ theme }: { theme: string }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { query, updateIrregularCardListCache } = useIrregularRecommendationData({
    theme,
    enabled: true,
  });
  const { consumeItemAndFetchIrregularCards, unlockUserCard } = useIrregularRecommendationAction({
    theme,
  });
  const [isAppending, setIsAppending] = useState(false);
  const list = useRef<ScrollView>(null);

  const refreshOnFocus = useEffectEvent(() => void query.refetch());
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) refreshOnFocus();
  }, [isFocused]);

  /** Until these people are paid for or refused, another press would sell others beside them. */
  const isBuying = useRef(false);
  const findMore = async () => {
    if (isBuying.current) return;
    isBuying.current = true;
    try {
      const { cards } = await consumeItemAndFetchIrregularCards();
      setIsAppending(true);
      list.current?.scrollTo({ y: 0, animated: true });
      await sleep(PAUSE_BEFORE_NEW_CARDS);
      updateIrregularCardListCache({ cards });
    } catch {
      // The user has left, or has been told why.
    }
    setIsAppending(false);
    isBuying.current = false;
  };

  const skeleton = (
    <IrregularSkeleton
      height={height}
      borderRadius={borderRadius}
      containerStyle={{ marginHorizontal: paddingHorizontal, marginTop: 8 }}
      skeletonStyle={{ width }}
    />
  );

  const drawTheme = ({ cards, menuInfo }: IrregularTheme) => {
    if (cards.length === 0) {
      return (
        <IrregularEmptyCard
          description={t('앗! 지금은 추천할 친구가 없어요\n추천 친구가 생기면 다시 알려드릴게요.t')}
        />
      );
    }
    return (
      <>
        <ScrollView
          ref={list}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          {isAppending && <ActivitySpinner style={styles.spinner} />}
          <View style={styles.cards}>
            {cards.map((item, index) => (
              <IrregularUserCard
                key={item.id}
                {...cardSize}
                theme={theme}
                index={index}
                item={item}
                navigateToUserProfile={(person) => void unlockUserCard(person)}
              />
            ))}
          </View>
        </ScrollView>
        <IrregularActionButtonBox
          label={menuInfo.buttonText ?? ''}
          containerStyle={{ marginBottom: bottom + 8 }}
          onPress={() => void findMore()}
        />
      </>
    );
  };

  return (
    <Stack.View title={query.data?.menuInfo.navigatorTitle} backButtonType="back">
      <QueryView query={query} skeleton={skeleton}>
        {drawTheme}
      </QueryView>
    </Stack.View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingVertical: 8, paddingHorizontal },
  spinner: { marginBottom: 12 },
  cards: { flexDirection: 'row', flexWrap: 'wrap' },
});
