import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { ContainedButton } from '@/ui/components/ContainedButton';
import type { MirvoButtonProps } from '@/ui/components/MirvoButton';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

type PointButtonProps = Omit<MirvoButtonProps, 'children' | 'label'> & {
  label: string;
  showPoint?: boolean;
  point?: number;
};

/** A button with its price in biscuits. */
export function PointButton({ label, showPoint = false, point = 0, ...props }: PointButtonProps) {
  const { t } = useTranslation();
  const price = t('비스킷 {{value}}개.t', { value: point });
  return (
    <ContainedButton {...props} label={showPoint ? `${label}, ${price}` : label}>
      <Typography variant="buttonSb" color="white" numberOfLines={1} style={styles.label}>
        {label}
      </Typography>
      {showPoint && (
        <View style={styles.price}>
          <Icon name="BiscuitEnabledFilled" size={12} color={MirvoColor.WhiteOp60} />
          <Typography variant="caption2R" fontSize={11} color="white-op-60">
            {point}
          </Typography>
        </View>
      )}
    </ContainedButton>
  );
}

const styles = StyleSheet.create({
  label: { flexShrink: 1 },
  price: { flexDirection: 'row', alignItems: 'center', gap: 2, marginLeft: 4 },
});
