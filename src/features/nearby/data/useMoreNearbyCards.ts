import { useQueryClient } from '@tanstack/react-query';

import { getErrorType, useDataSource } from '@/core/api';
import type { NearbyCard } from '@/core/api/records/match';
import { getCommonI18nTexts } from '@/core/i18n/getCommonI18nTexts';
import { askForPoints } from '@/people/points/askForPoints';
import { isPointNotEnoughError } from '@/people/refusals';
import { BISCUIT_AMOUNT } from '@/core/store/biscuitAmount';
import { useStoreConsumableItem } from '@/core/store/useStoreConsumableItem';
import { useConsumablePurchase } from '@/features/store/flows/useConsumablePurchase';
import { useTagNotification } from '@/ui/overlays';
import { pauseBetweenSheets, useBottomSheet } from '@/ui/sheets';

import { cardListKey } from './cardListCache';
import type { CardPages } from './cardListCache';

const MORE = 'more_nearby_recommendation';

const isNobodyLeft = (error: unknown) => getErrorType(error) === 'not_found_error';

/** Sells more people of a cell. When it fails, the user has left or has been told why. */
export function useMoreNearbyCards() {
  const { apiClient } = useDataSource();
  const cache = useQueryClient();
  const sheets = useBottomSheet();
  const { open: openToast } = useTagNotification();
  const { purchaseConsumableWithBottomSheet } = useConsumablePurchase();
  const { refetch: refetchItem } = useStoreConsumableItem({
    consumableActionType: MORE,
    enabled: false,
  });

  const fetchMore = async (hexId: string): Promise<{ cards: NearbyCard[] }> => {
    try {
      const { pages = [] } = cache.getQueryData<CardPages>(cardListKey(hexId)) ?? {};
      const known = pages.flatMap(({ data }) => data.cards.map(({ profileId }) => profileId));
      return (await apiClient.nearby.getNearbyMatchCardMore({ hexId, known })).data;
    } catch (error) {
      if (isNobodyLeft(error)) {
        await pauseBetweenSheets('afterRefusal');
        sheets.open({
          title: '친구를 더 찾을 수 없어요',
          description: '다른 동네에서 찾아보세요',
          primaryButton: { label: '돌아가기', onPress: () => true },
        });
      } else if (!isPointNotEnoughError(error)) {
        openToast({ type: 'negative', message: getCommonI18nTexts().fallbackErrorText });
      }
      throw error;
    }
  };

  return async function consumeItemAndFetchNearbyMatchCards({
    targetHexId,
  }: {
    targetHexId: string;
  }): Promise<{ cards: NearbyCard[] }> {
    const { data: item } = await refetchItem();
    const { action } = await askForPoints(sheets, {
      title: '이 동네에서 새로운 친구를\n더 찾으시겠어요?',
      point: item?.itemAmount ?? BISCUIT_AMOUNT.nearbyRecommendationMore,
      buttonTitle: '새로운 친구 찾기',
    });
    if (action === 'close') throw new Error('close_bottom_sheet');
    if (action !== 'primary') throw new Error('unexpected_action');
    try {
      return await fetchMore(targetHexId);
    } catch (error) {
      if (!isPointNotEnoughError(error)) throw error;
    }
    await pauseBetweenSheets();
    return purchaseConsumableWithBottomSheet({
      args: { title: '비스킷으로 더 많은\n친구를 볼까요?', context: MORE },
      onSuccess: () => fetchMore(targetHexId),
    });
  };
}
