import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSplash } from '@/core/splash/useSplash';
import { StatusView } from '@/ui/components/StatusView';
import { MirvoColor } from '@/ui/tokens/colors';

/** Stands in for the app while nobody can say whether the stored session still holds. */
export function SessionNetworkErrorView({ onRetry }: { onRetry: () => void }) {
  const { hideSplash, isSplashFinished } = useSplash();

  useEffect(() => {
    if (isSplashFinished) hideSplash();
  }, [hideSplash, isSplashFinished]);

  return (
    <View style={styles.screen}>
      <StatusView.NetworkError onRetry={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: MirvoColor.White },
});
