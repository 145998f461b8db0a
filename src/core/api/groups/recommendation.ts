import type { HttpCalls } from '../HttpCalls';
import type { ApiBody } from '../records/common';
import type {
  IrregularCardItem,
  IrregularTheme,
  IrregularThemeStatus,
} from '../records/recommendation';

type Theme = { theme: string };

const path = '/api/mirvo/recommendation/v1/irregular/theme';

export const getRecommendationData = (client: HttpCalls) => ({
  getIrregularThemeMenu: () => client.get<ApiBody<IrregularThemeStatus[]>>(`${path}/status`),
  getRecommendationIrregular: ({ theme }: Theme) =>
    client.get<ApiBody<IrregularTheme>>(`${path}/${encodeURIComponent(theme)}`),
  postRecommendationIrregularMore: ({ theme, item }: Theme & { item: string }) =>
    client.post<ApiBody<{ cards: IrregularCardItem[] }>>(
      `${path}/${encodeURIComponent(theme)}/more`,
      { item },
    ),
});
