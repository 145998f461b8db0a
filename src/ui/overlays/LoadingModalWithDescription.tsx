import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { LoadingIndicator } from '@/ui/components/LoadingIndicator';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { ModalWindow } from './ModalWindow';

type LoadingModalWithDescriptionProps = { visible: boolean; description?: string };

export function LoadingModalWithDescription({
  visible,
  description,
}: LoadingModalWithDescriptionProps) {
  const { t } = useTranslation();
  const text = description ?? t('진행 중이에요.t');
  return (
    <ModalWindow isVisible={visible} label={text}>
      <View style={styles.box}>
        <LoadingIndicator />
        <Typography variant="body1B" color="black-op-40" letterSpacing={-0.25} style={styles.text}>
          {text}
        </Typography>
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    maxWidth: '80%',
    paddingVertical: 16,
    paddingLeft: 16,
    paddingRight: 20,
    borderRadius: 12,
    backgroundColor: MirvoColor.White,
  },
  text: { flexShrink: 1 },
});
