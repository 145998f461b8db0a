import { useTranslation } from 'react-i18next';

import type { TextKey } from '@/core/i18n';
import { Chip } from '@/ui/components/Chip';
import { MirvoColor } from '@/ui/tokens/colors';
import type { ColorInput } from '@/ui/tokens/colorToken';

type Look = { label: TextKey; color: ColorInput; backgroundColor: string };

const looks: Record<string, Look | undefined> = {
  tolvane_chatplan_basic: {
    label: 'BASIC.t',
    color: 'white',
    backgroundColor: MirvoColor.MirvoPurple,
  },
  tolvane_chatplan: { label: 'MEMBER.t', color: 'black', backgroundColor: MirvoColor.Gray300 },
};

/** The short name of a monthly plan. */
export function PlanBadge({ productId }: { productId: string }) {
  const { t } = useTranslation();
  const look = looks[productId];
  if (!look) return null;
  const { label, color, backgroundColor } = look;
  return (
    <Chip
      label={t(label)}
      color={color}
      fontFamily="PretendardExtraBold"
      fontSize={11}
      lineHeight={15}
      containerStyle={{ ...pill, backgroundColor }}
    />
  );
}

const pill = {
  alignSelf: 'flex-start',
  height: 16,
  paddingVertical: 0,
  paddingHorizontal: 6,
  borderRadius: 8,
} as const;
