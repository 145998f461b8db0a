import { useParams } from '@/core/navigation/useParams';

import { IrregularCardList } from './IrregularCardList';

export function IrregularRecommendationScreen() {
  const { theme = '' } = useParams<{ theme: string }>();
  return <IrregularCardList theme={String(theme)} />;
}
