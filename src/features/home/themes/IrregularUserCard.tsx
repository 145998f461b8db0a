import type { IrregularCardItem } from '@/core/api/records/recommendation';

import { SimpleUserCard } from './SimpleUserCard';
import { userCardItemAdapter } from './userCardItemAdapter';

type IrregularUserCardProps = {
  theme: string;
  index: number;
  item: IrregularCardItem;
  width: number;
  height: number;
  gap: number;
  borderRadius: number;
  navigateToUserProfile: (item: IrregularCardItem) => void;
};

/** A person of a theme, at their place in the two columns. */
export const IrregularUserCard = ({
  theme,
  index,
  item,
  gap,
  navigateToUserProfile,
  ...size
}: IrregularUserCardProps) => (
  <SimpleUserCard
    {...size}
    cardItem={userCardItemAdapter({ theme, item })}
    containerStyle={{ marginRight: index % 2 === 0 ? gap : 0, marginBottom: gap }}
    onPressCard={() => navigateToUserProfile(item)}
  />
);
