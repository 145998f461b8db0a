import { useQuery, useQueryClient } from '@tanstack/react-query';

import { createQueryKey, useDataSource } from '@/core/api';
import type { IrregularCardItem, IrregularTheme } from '@/core/api/records/recommendation';

/** The people of one theme. Without `enabled` it only reads and edits what the theme's screen has loaded. */
export function useIrregularRecommendationData({
  theme,
  enabled = false,
}: {
  theme: string;
  enabled?: boolean;
}) {
  const { apiClient } = useDataSource();
  const queryClient = useQueryClient();
  const queryKey = createQueryKey('RecommendationIrregularData', { theme });
  const query = useQuery({
    queryKey,
    queryFn: async () =>
      (await apiClient.recommendation.getRecommendationIrregular({ theme })).data,
    enabled,
  });

  const editCards = (edit: (cards: IrregularCardItem[]) => IrregularCardItem[]) => {
    // A load that began before would take away the people whom the user has just paid for.
    void queryClient.cancelQueries({ queryKey, exact: true });
    queryClient.setQueryData<IrregularTheme>(
      queryKey,
      (cached) => cached && { ...cached, cards: edit(cached.cards) },
    );
  };

  return {
    query,
    updateIrregularCardListCache: ({ cards }: { cards: IrregularCardItem[] }) =>
      editCards((cached) => [
        ...cards,
        // Who was shown already comes to the front with the others.
        ...cached.filter(({ id }) => !cards.some((card) => card.id === id)),
      ]),
  };
}
