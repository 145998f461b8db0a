import { useQueryClient } from '@tanstack/react-query';

import { getErrorType, useDataSource } from '@/core/api';
import type { NearbyCard } from '@/core/api/records/match';
import { getCommonI18nTexts } from '@/core/i18n/getCommonI18nTexts';
import { usePaidAction } from '@/people/points/usePaidAction';
import { isPointNotEnoughError } from '@/people/refusals';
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
  const pay = usePaidAction(MORE);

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
          givesWay: true,
          primaryButton: { label: '돌아가기', onPress: () => true },
        });
      } else if (!isPointNotEnoughError(error)) {
        openToast({ type: 'negative', message: getCommonI18nTexts().fallbackErrorText });
      }
      throw error;
    }
  };

  return ({ targetHexId }: { targetHexId: string }) =>
    pay({
      question: {
        title: '이 동네에서 새로운 친구를\n더 찾으시겠어요?',
        buttonTitle: '새로운 친구 찾기',
      },
      carryOut: () => fetchMore(targetHexId),
      sale: { title: '비스킷으로 더 많은\n친구를 볼까요?', context: MORE },
    });
}
