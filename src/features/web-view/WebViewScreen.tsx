import { StyleSheet } from 'react-native';

import { Stack } from '@/ui/components/Stack';
import { MirvoColor } from '@/ui/tokens/colors';
import { CommonWebView } from '@/ui/web-view/CommonWebView';

import { PageProgressBar } from './PageProgressBar';
import type { WebViewOptions } from './screenOptions';
import { useLoadProgress } from './useLoadProgress';

type WebViewScreenProps = WebViewOptions & { onPressBack?: () => void };

/** A page of the web front end, or any other, below the app's header. */
export function WebViewScreen({
  uri,
  headerType = 'default',
  showProgress = false,
  ...frame
}: WebViewScreenProps) {
  const { progress, report } = useLoadProgress();
  return (
    <Stack.View
      {...frame}
      headerStyle={styles[headerType]}
      headerBackgroundStyle={styles.background}
    >
      <CommonWebView
        source={{ uri }}
        startInLoadingState={!showProgress}
        onLoadProgress={({ nativeEvent }) => report(nativeEvent.progress)}
        // A page that fails reports no further progress.
        onLoadEnd={() => report(1)}
      />
      {showProgress && <PageProgressBar progress={progress} />}
    </Stack.View>
  );
}

const styles = StyleSheet.create({
  default: {},
  float: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    backgroundColor: 'transparent',
  },
  none: { display: 'none' },
  background: { backgroundColor: MirvoColor.White },
});
