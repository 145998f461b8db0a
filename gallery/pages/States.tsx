/*
 * Shows the views for errors, messages and loading. Only the first specimen changes: its retry
 * switches `isLoading` on for a moment, and the view goes from error to busy and back. The others
 * are fixed, including an inline StatusView put together from its separate members.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { ActivitySpinner } from '@/ui/components/ActivitySpinner';
import { LoadingIndicator } from '@/ui/components/LoadingIndicator';
import { StatusView } from '@/ui/components/StatusView';
import { Mascot } from '@/ui/illustrations/Mascot';
import { MirvoColor } from '@/ui/tokens/colors';

import { Sheet, Specimen } from '../Specimen';

/**
 * The second network error is given a description and no onRetry, so it shows the view without
 * that action. All texts of the inline example are translated here and passed in.
 */
export default function StatesPage() {
  const { t } = useTranslation();
  const [isLoading, setIsLoading] = useState(false);
  // Nothing is requested. The loading state lasts 1500 ms and then the same error returns, so the
  // button can be tried again and again.
  const retry = () => {
    setIsLoading(true);
    setTimeout(() => setIsLoading(false), 1500);
  };
  return (
    <Sheet>
      <Specimen name="network error with a retry" style={styles.area}>
        <StatusView.NetworkError isLoading={isLoading} onRetry={retry} />
      </Specimen>
      <Specimen name="network error without">
        <View style={styles.area}>
          <StatusView.NetworkError description={t('일시적인 오류가 발생했어요.t')} />
        </View>
      </Specimen>
      <Specimen name="inline, every member">
        <StatusView variant="inline" gap={12} topOffset={1} bottomOffset={1}>
          <StatusView.Icon icon={<Mascot mood="happy" size={80} />} />
          <StatusView.Title text={t('오류가 발생했어요.t')} />
          <StatusView.Description text={t('잠시 후 다시 시도해주세요.t')} />
          <StatusView.Button label={t('확인.t')} />
        </StatusView>
      </Specimen>
      <Specimen name="LoadingIndicator, ActivitySpinner" style={styles.row}>
        <LoadingIndicator />
        <LoadingIndicator size={20} color={MirvoColor.MirvoPurple} />
        <ActivitySpinner />
      </Specimen>
    </Sheet>
  );
}

/**
 * `area` gives both network error specimens the same height of 300, once on the Specimen itself
 * and once on a View inside it.
 */
const styles = StyleSheet.create({
  area: { height: 300 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 24 },
});
