import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { ContainedButton } from '@/ui/components/ContainedButton';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';
import { SheetHint } from '@/ui/sheets/bodies/SheetHint';

const HINT_DELAY_MS = 1000;

type SpecialLikeButtonProps = { onPress: () => void; showTooltip: boolean };

/** Sends a spark. The first time on a device it tells what a spark is good for. */
export function SpecialLikeButton({ onPress, showTooltip }: SpecialLikeButtonProps) {
  const { t } = useTranslation();
  const [isHintOpen, setHintOpen] = useState(false);

  useEffect(() => {
    if (!showTooltip) return undefined;
    const opening = setTimeout(() => setHintOpen(true), HINT_DELAY_MS);
    return () => clearTimeout(opening);
  }, [showTooltip]);

  return (
    <SheetHint
      isVisible={isHintOpen}
      placement="top"
      content={
        <Typography variant="body3M">
          {t('스파크를 보내면 연결률이 2배 이상 올라가요.t')}
        </Typography>
      }
      onClose={() => setHintOpen(false)}
    >
      <ContainedButton
        size="large"
        label={t('스파크 보내기.t')}
        style={styles.button}
        onPress={onPress}
      >
        <Icon name="SparkFilled" color={MirvoColor.White} />
      </ContainedButton>
    </SheetHint>
  );
}

const styles = StyleSheet.create({
  button: { width: 56, backgroundColor: MirvoColor.MirvoPurple },
});
