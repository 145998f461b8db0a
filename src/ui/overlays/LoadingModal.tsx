import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { LoadingIndicator } from '@/ui/components/LoadingIndicator';
import { useIsFocused } from '@/ui/hooks/useIsFocused';
import { MirvoColor } from '@/ui/tokens/colors';

import { ModalWindow } from './ModalWindow';

/** Holds back its own screen only: a link may lead to another one while the work goes on. */
export function LoadingModal({ visible }: { visible: boolean }) {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  return (
    <ModalWindow isVisible={visible && isFocused} label={t('진행 중이에요.t')}>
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
