import { readText, type RouteParams } from '@/core/navigation/routeParams';
import { withRouteParams } from '@/ui/navigation/withRouteParams';

import { IrregularCardList } from './IrregularCardList';

function readTheme(params: RouteParams) {
  const theme = readText(params.theme);
  return theme && { theme };
}

export const IrregularRecommendationScreen = withRouteParams(readTheme, IrregularCardList);
