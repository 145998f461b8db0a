import { Chip } from '@/ui/components/Chip';
import { MirvoColor } from '@/ui/tokens/colors';

type RatePillProps = {
  rate: number;
  /** Its ground is purple already. */
  isOnSelected?: boolean;
};

/** How much more a pack gives than its price would buy. */
export const RatePill = ({ rate, isOnSelected = false }: RatePillProps) =>
  rate === 0 ? null : (
    <Chip
      label={`+${rate}%`}
      color="mirvo-purple"
      fontFamily="PretendardExtraBold"
      containerStyle={{
        ...pill,
        backgroundColor: isOnSelected ? MirvoColor.White : MirvoColor.MirvoPurpleOp10,
      }}
    />
  );

const pill = { paddingVertical: 2, paddingHorizontal: 6, borderRadius: 10 };
