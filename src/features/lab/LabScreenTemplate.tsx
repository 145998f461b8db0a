import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { safeRouter } from '@/core/navigation/safeRouter';
import { CommonSafeAreaView } from '@/ui/components/CommonSafeAreaView';
import { KeyboardAvoidingView } from '@/ui/components/KeyboardAvoidingView';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { StackNavigationHeader } from '@/ui/components/StackNavigationHeader';
import { MirvoColor } from '@/ui/tokens/colors';

type LabScreenTemplateProps = {
  title: string;
  children: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** The button that stays at the bottom. */
  cta?: { label: string; onPress: () => void; disabled?: boolean };
};

/** The frame of every screen of the lab. */
export const LabScreenTemplate = ({
  title,
  children,
  contentContainerStyle,
  cta,
}: LabScreenTemplateProps) => (
  <CommonSafeAreaView edges={['bottom']}>
    <StackNavigationHeader
      title={title}
      backButtonType="back"
      onPressBack={() => safeRouter.back()}
    />
    <KeyboardAvoidingView style={styles.fill}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, contentContainerStyle]}
      >
        {children}
      </ScrollView>
      {cta && (
        <View style={styles.bar}>
          <MirvoButton size="large" disabled={cta.disabled} onPress={cta.onPress}>
            {cta.label}
          </MirvoButton>
        </View>
      )}
    </KeyboardAvoidingView>
  </CommonSafeAreaView>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: 12, padding: 16 },
  bar: { padding: 12, borderTopWidth: 1, borderTopColor: MirvoColor.Gray300 },
});
