import { themeCore } from '../answerCores';
import type { HttpCalls } from '../HttpCalls';
import { newCards } from '../newCards';
import type { Known } from '../newCards';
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
    client.get<ApiBody<IrregularTheme>>(`${path}/${encodeURIComponent(theme)}`, {
      core: themeCore,
    }),
  /** Costs points; the server adds the people to the theme's. */
  postRecommendationIrregularMore: ({ theme, item, known }: Theme & Known & { item: string }) =>
    client.post<ApiBody<{ cards: IrregularCardItem[] }>>(
      `${path}/${encodeURIComponent(theme)}/more`,
      { item },
      {
        core: themeCore,
        lostAnswer: 'paid',
        lookUp: async () => {
          const { data } = await client.get<ApiBody<IrregularTheme>>(
            `${path}/${encodeURIComponent(theme)}`,
            { core: themeCore },
          );
          return newCards(data.cards, ({ id }) => known.includes(id));
        },
      },
    ),
});
