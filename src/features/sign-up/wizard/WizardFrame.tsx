import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { CommonSafeAreaView } from '@/ui/components/CommonSafeAreaView';
import { KeyboardAvoidingView } from '@/ui/components/KeyboardAvoidingView';
import { StackNavigationHeader } from '@/ui/components/StackNavigationHeader';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';
import { MirvoColor } from '@/ui/tokens/colors';

type WizardFrameProps = { children: ReactNode; onPressBack: () => void };

/** The header's button and the platform's do the same; there is no other way back. */
export function WizardFrame({ children, onPressBack }: WizardFrameProps) {
  useFocusedBackHandler(onPressBack);
  return (
    <CommonSafeAreaView edges={['bottom']} style={styles.screen}>
      <StackNavigationHeader backButtonType="back" onPressBack={onPressBack} />
      <KeyboardAvoidingView style={styles.content}>{children}</KeyboardAvoidingView>
    </CommonSafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: MirvoColor.White },
  content: { flex: 1 },
});
