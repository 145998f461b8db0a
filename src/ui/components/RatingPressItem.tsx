import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

type RatingPressItemProps = { isFilled: boolean; emptyColor?: string; filledColor?: string };

/** One star of a rating row. */
export const RatingPressItem = ({
  isFilled,
  emptyColor = MirvoColor.White,
  filledColor = MirvoColor.White,
}: RatingPressItemProps) => (
  <Icon
    name={isFilled ? 'FilledStar' : 'OutlineStar'}
    size={44}
    color={isFilled ? filledColor : emptyColor}
  />
);
