import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { deviceKeyboard } from '@/platform/keyboard';
import { CommonSafeAreaView } from '@/ui/components/CommonSafeAreaView';
import { KeyboardAvoidingView } from '@/ui/components/KeyboardAvoidingView';
import { StackNavigationHeader } from '@/ui/components/StackNavigationHeader';

type ProfileEditFormScreenProps = {
  children: ReactNode;
  /** Stays in sight above the keyboard. */
  BottomComponent: ReactNode;
};

/** The page on which one field of the profile is typed. A press beside the field closes the keyboard. */
export const ProfileEditFormScreen = ({
  children,
  BottomComponent,
}: ProfileEditFormScreenProps) => (
  <CommonSafeAreaView edges={['bottom']}>
    <StackNavigationHeader backButtonType="back" />
    <KeyboardAvoidingView style={styles.fill}>
      <View
        style={styles.fill}
        onStartShouldSetResponder={() => true}
        onResponderRelease={deviceKeyboard.dismiss}
      >
        {children}
      </View>
      <View style={styles.bottom}>{BottomComponent}</View>
    </KeyboardAvoidingView>
  </CommonSafeAreaView>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bottom: { marginHorizontal: 16, marginBottom: 8 },
});
