import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Typography } from '@/ui/components/Typography';

type OnboardingPageProps = {
  title: string;
  subtitle: string;
  buttons: ReactNode;
  children: ReactNode;
};

/** One of the two pages before the identity check. On small phones its middle scrolls. */
export function OnboardingPage({ title, subtitle, buttons, children }: OnboardingPageProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <View style={styles.texts}>
          <Typography
            variant="titleB"
            fontSize={24}
            lineHeight={32}
            letterSpacing={-0.25}
            role="heading"
          >
            {title}
          </Typography>
          <Typography variant="body3M" color="black-op-60">
            {subtitle}
          </Typography>
        </View>
        {children}
      </ScrollView>
      <View style={[styles.buttons, { paddingBottom: bottom + 12 }]}>{buttons}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, gap: 24, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 24 },
  texts: { gap: 8 },
  buttons: { gap: 8, paddingTop: 8, paddingHorizontal: 16 },
});
