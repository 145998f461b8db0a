/*
 * Lists the themes, loads the people of one theme and buys more people for it. When the answer to
 * a purchase is lost, the theme is read again, free of charge, and its cards are compared with the
 * ids in `known`. Both reads and purchase pass their answer through `themeCore`.
 */
import { themeCore } from '../answerCores';
import type { HttpCalls } from '../HttpCalls';
import { addsCards } from '../newCards';
import type { Known } from '../newCards';
import type { ApiBody } from '../records/common';
import type {
  IrregularCardItem,
  IrregularTheme,
  IrregularThemeStatus,
} from '../records/recommendation';

type Theme = { theme: string };

const path = '/api/mirvo/recommendation/v1/irregular/theme';

export const getRecommendationData = (client: HttpCalls) => {
  // The theme is text in the address, so it is encoded: a slash in it would otherwise begin a new
  // path segment.
  const getRecommendationIrregular = ({ theme }: Theme) =>
    client.get<ApiBody<IrregularTheme>>(`${path}/${encodeURIComponent(theme)}`, {
      core: themeCore,
    });

  return {
    getIrregularThemeMenu: () => client.get<ApiBody<IrregularThemeStatus[]>>(`${path}/status`),
    getRecommendationIrregular,
    /** Costs points; the server adds the people to the theme's. */
    postRecommendationIrregularMore: ({ theme, item, known }: Theme & Known & { item: string }) =>
      client.post<ApiBody<{ cards: IrregularCardItem[] }>>(
        `${path}/${encodeURIComponent(theme)}/more`,
        { item },
        {
          core: themeCore,
          ...addsCards(
            () => getRecommendationIrregular({ theme }),
            ({ id }) => known.includes(id),
          ),
        },
      ),
  };
};
