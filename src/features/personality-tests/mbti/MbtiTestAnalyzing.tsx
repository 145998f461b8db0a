import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Typography } from '@/ui/components/Typography';
import { Size } from '@/ui/tokens/sizes';

import { MbtiSpinner } from './MbtiSpinner';

const MAX_DOTS = 3;

/** One dot to three, over and over. */
function useDots(): string {
  const [count, setCount] = useState(1);

  useEffect(() => {
    let steps: ReturnType<typeof setInterval> | undefined;
    const start = setTimeout(() => {
      steps = setInterval(() => setCount((before) => (before % MAX_DOTS) + 1), 500);
    }, 1000);
    return () => {
      clearTimeout(start);
      clearInterval(steps);
    };
  }, []);

  return '.'.repeat(count);
}

export function MbtiTestAnalyzing() {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const dots = useDots();
  const header = top + Size.Navigation.HeaderHeight;
  const title = t('내 MBTI를 분석 중이에요.t');

  return (
    <View style={[styles.screen, { paddingVertical: header }]}>
      <Typography
        variant="titleB"
        fontSize={24}
        letterSpacing={-0.25}
        role="heading"
        aria-label={title}
        style={styles.title}
      >
        {title + dots}
      </Typography>
      <View style={styles.rest}>
        <MbtiSpinner />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  title: { marginHorizontal: 16 },
  rest: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
