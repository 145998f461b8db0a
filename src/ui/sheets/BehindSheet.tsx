import { useCallback, useContext, useLayoutEffect, useRef, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { CoverContext } from '@/ui/hooks/CoverContext';

/**
 * What lies behind a sheet: Android's screen reader would read it through the sheet, and its back button
 * would act on it.
 */
export function BehindSheet({ isCovered, children }: PropsWithChildren<{ isCovered: boolean }>) {
  const isOuterCovered = useContext(CoverContext);
  const covered = useRef(isCovered);
  useLayoutEffect(() => {
    covered.current = isCovered;
  }, [isCovered]);
  const isCoveredNow = useCallback(() => covered.current || isOuterCovered(), [isOuterCovered]);
  return (
    <CoverContext value={isCoveredNow}>
      <View
        importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
        style={styles.fill}
      >
        {children}
      </View>
    </CoverContext>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
