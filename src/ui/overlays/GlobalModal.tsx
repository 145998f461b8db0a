import type { PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';
import { Modal, StyleSheet, View, type ModalProps } from 'react-native';

import { Touchable } from '@/ui/components/Touchable';
import { MirvoColor } from '@/ui/tokens/colors';

export type GlobalModalProps = PropsWithChildren<{
  visible?: boolean;
  /** A small or a medium card, or a page as large as the window. */
  size?: 'S' | 'M' | 'Full';
  radius?: number;
  animationType?: ModalProps['animationType'];
  /** Only "close" lets a tap beside the card close it. */
  backDropAction?: 'close' | 'none';
  /** The back button always closes. */
  onClose: () => void;
}>;

const cardWidths = { S: 260, M: 280 };

/** Any content in a window above the whole app. */
export function GlobalModal({
  visible = true,
  size = 'S',
  radius = 12,
  animationType = 'fade',
  backDropAction = 'close',
  onClose,
  children,
}: GlobalModalProps) {
  const { t } = useTranslation();
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={visible}
      animationType={animationType}
      onRequestClose={onClose}
    >
      {size === 'Full' ? (
        <View style={[styles.page, { borderRadius: radius }]}>{children}</View>
      ) : (
        <View style={styles.window}>
          <View style={[styles.card, { width: cardWidths[size], borderRadius: radius }]}>
            {children}
          </View>
          {/* Behind the card, yet after it: the keyboard's focus starts in the card. */}
          <Touchable
            label={t('닫기.t')}
            disabled={backDropAction !== 'close'}
            style={[StyleSheet.absoluteFill, styles.backdrop]}
            onPress={onClose}
          />
        </View>
      )}
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  card: { zIndex: 1, overflow: 'hidden', backgroundColor: MirvoColor.White },
  page: { flex: 1, overflow: 'hidden', backgroundColor: MirvoColor.White },
});
