import { useEffect } from 'react';
import { Keyboard, Modal, Platform, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import type { AppWindowProps } from './types';

/**
 * iOS lets a screen present one `Modal` at a time: a second one never shows, nor tells that it didn't.
 * This view lies in the phone's own window instead, above whatever is presented there.
 */
function IosWindow({ onRequestClose, children }: AppWindowProps) {
  useEffect(() => Keyboard.dismiss(), []);
  return (
    <FullWindowOverlay>
      <View style={styles.fill} onAccessibilityEscape={onRequestClose}>
        {children}
      </View>
    </FullWindowOverlay>
  );
}

const AndroidWindow = ({ label, onRequestClose, children }: AppWindowProps) => (
  <Modal
    transparent
    statusBarTranslucent
    navigationBarTranslucent
    onRequestClose={onRequestClose}
    aria-label={label}
  >
    {children}
  </Modal>
);

/** A clear window above everything that is open, for as long as it is drawn. */
export const AppWindow = (props: AppWindowProps) =>
  Platform.OS === 'ios' ? <IosWindow {...props} /> : <AndroidWindow {...props} />;

const styles = StyleSheet.create({ fill: { flex: 1 } });
