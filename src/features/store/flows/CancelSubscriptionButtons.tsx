import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { ContainedButton } from '@/ui/components/ContainedButton';
import { CustomButton } from '@/ui/components/CustomButton';
import { Tooltip } from '@/ui/components/Tooltip';
import { MirvoColor } from '@/ui/tokens/colors';

type CancelSubscriptionButtonsProps = {
  /** Whether a higher plan exists, or only a cheaper one that may keep the user. */
  changeType: 'upgrade' | 'downgrade';
  onKeep: () => void;
  onCancel: () => void;
};

/** Offers to stay before the user goes on to the store's page and cancels. */
export function CancelSubscriptionButtons({
  changeType,
  onKeep,
  onCancel,
}: CancelSubscriptionButtonsProps) {
  const { t } = useTranslation();
  const isDowngrade = changeType === 'downgrade';
  return (
    <View style={styles.buttons}>
      <ContainedButton size="large" onPress={onKeep}>
        {isDowngrade ? t('더 저렴한 상품으로 변경할게요.t') : t('계속 혜택받을게요.t')}
      </ContainedButton>
      <CustomButton size="large" textStyle={styles.cancel} onPress={onCancel}>
        {t('해지하기.t')}
      </CustomButton>
      {isDowngrade && (
        <Tooltip
          visible
          message={t('51% 더 저렴해요.t')}
          direction="down"
          arrowOffset="20%"
          duration={500}
          style={styles.tooltip}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 8 },
  cancel: { color: MirvoColor.Gray800, fontSize: 14 },
  tooltip: { top: -48, right: 0 },
});
