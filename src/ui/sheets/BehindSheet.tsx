import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** What lies behind a sheet: Android's screen reader would read it through the sheet. */
export function BehindSheet({ isCovered, children }: PropsWithChildren<{ isCovered: boolean }>) {
  return (
    <View
      importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
      style={styles.fill}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
