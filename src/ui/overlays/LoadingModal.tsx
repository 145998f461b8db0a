import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { LoadingIndicator } from '@/ui/components/LoadingIndicator';
import { MirvoColor } from '@/ui/tokens/colors';

import { ModalWindow } from './ModalWindow';

export function LoadingModal({ visible }: { visible: boolean }) {
  const { t } = useTranslation();
  return (
    <ModalWindow isVisible={visible} label={t('진행 중이에요.t')}>
      <View style={styles.box}>
        <LoadingIndicator />
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: MirvoColor.White,
  },
});
