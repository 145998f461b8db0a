import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { ButtonPrice } from '@/ui/components/ButtonPrice';
import { ContainedButton } from '@/ui/components/ContainedButton';
import type { MirvoButtonProps } from '@/ui/components/MirvoButton';
import { Typography } from '@/ui/components/Typography';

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
      {showPoint && <ButtonPrice point={point} />}
    </ContainedButton>
  );
}

const styles = StyleSheet.create({
  label: { flexShrink: 1 },
});
