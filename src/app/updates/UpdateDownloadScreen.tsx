import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MirvoSplashView } from '@/app/splash/MirvoSplashView';
import { launchScreen } from '@/platform/launch-screen';
import { ProgressBar } from '@/ui/components/ProgressBar';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

/** Stands in place of the app while an update downloads; the app then restarts into it. */
export function UpdateDownloadScreen({ progress }: { progress: number }) {
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();

  useEffect(() => {
    const timer = setTimeout(launchScreen.hide, 100);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.screen}>
      <MirvoSplashView style={StyleSheet.absoluteFill} autoPlay={false} loop={false} />
      <View style={[styles.footer, { bottom: height * 0.1, paddingBottom: bottom }]}>
        <ProgressBar value={progress} />
        <Guide />
      </View>
    </View>
  );
}

/** The dots move; an unseen copy with all three holds the line's width. */
function Guide() {
  const { t } = useTranslation();
  const [dots, setDots] = useState(1);

  useEffect(() => {
    const timer = setInterval(() => setDots((count) => (count % 3) + 1), 500);
    return () => clearInterval(timer);
  }, []);

  const text = t('업데이트 중이에요.t');
  return (
    <View>
      <Typography variant="caption1M" aria-hidden style={styles.widest}>
        {text}...
      </Typography>
      <Typography variant="caption1M" color="white-op-60" style={styles.shown}>
        {text}
        {'.'.repeat(dots)}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: MirvoColor.MirvoPurple },
  footer: { position: 'absolute', left: 0, right: 0, alignItems: 'center', gap: 10 },
  widest: { opacity: 0 },
  shown: { position: 'absolute', left: 0 },
});
