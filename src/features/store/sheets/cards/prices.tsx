import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Chip } from '@/ui/components/Chip';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

type PriceProps = { localizedPrice: string };
type DiscountPriceProps = PriceProps & { price: number };

/** The price text's sign before twice the price: "¥980" becomes "¥1,960". */
const doublePrice = (localizedPrice: string, price: number) =>
  (/^\D*/.exec(localizedPrice)?.[0] ?? '') + (price * 2).toLocaleString();

/** What a month costs. */
function Price({ localizedPrice }: PriceProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <Typography variant="subButtonSb" color="black-op-60">
        {t('월.t')}
      </Typography>
      <Typography variant="bigBody1B">{localizedPrice}</Typography>
    </View>
  );
}

/** What a month would cost without the offer. */
const DiscountPrice = ({ localizedPrice, price }: DiscountPriceProps) => (
  <View style={styles.row}>
    <Typography variant="subButtonSb" color="black-op-40" style={styles.struck}>
      {doublePrice(localizedPrice, price)}
    </Typography>
    <Chip label="50%" color="mirvo-purple" containerStyle={styles.rate} />
  </View>
);

type PriceBoxProps = DiscountPriceProps & {
  isBest: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Stands at the right edge of a plan's card. */
export const PriceBox = ({ isBest, containerStyle, ...price }: PriceBoxProps) => (
  <View style={[styles.box, containerStyle]}>
    {isBest && <DiscountPrice {...price} />}
    <Price localizedPrice={price.localizedPrice} />
  </View>
);

const styles = StyleSheet.create({
  box: { minHeight: 44, alignItems: 'flex-end' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  struck: { textDecorationLine: 'line-through' },
  rate: {
    height: 18,
    paddingVertical: 0,
    paddingHorizontal: 6,
    borderRadius: 9,
    backgroundColor: MirvoColor.MirvoPurpleOp15,
  },
});
