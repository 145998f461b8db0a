import { MirvoColor } from '@/ui/tokens/colors';

type OptionButtonAppearance = { backgroundColor: string; isTextLight: boolean };

/** The colours of every button that stands for one of several answers. */
export function getOptionButtonAppearance({
  pressed,
  selected,
}: {
  pressed: boolean;
  selected: boolean;
}): OptionButtonAppearance {
  if (pressed) return { backgroundColor: MirvoColor.MirvoPurple, isTextLight: true };
  if (selected) return { backgroundColor: MirvoColor.MirvoPurpleOp40, isTextLight: true };
  return { backgroundColor: MirvoColor.Gray200, isTextLight: false };
}
