import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { renewServerData } from '@/core/api';
import { Mascot } from '@/ui/illustrations/Mascot';
import { MirvoColor } from '@/ui/tokens/colors';

import { StatusView } from './StatusView';
import { WayOut } from './WayOut';

type CrashViewProps = { onRetry: () => void; onLeave?: () => void };

/** Stands in place of a screen that has failed. The same data would make it fail again. */
export function CrashView({ onRetry, onLeave }: CrashViewProps) {
  const { t } = useTranslation();
  const [isRetrying, setIsRetrying] = useState(false);

  const retry = async () => {
    setIsRetrying(true);
    await renewServerData();
    onRetry();
  };

  return (
    <StatusView containerStyle={styles.screen}>
      <StatusView.Icon icon={<Mascot mood="surprised" tone="grey" size={100} />} />
      <StatusView.Description text={t('일시적인 오류가 발생했어요.t')} size={18} lineHeight={24} />
      <StatusView.Button label={t('다시 시도.t')} isLoading={isRetrying} onPress={retry} />
      <WayOut type="text" onLeave={onLeave} />
    </StatusView>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: MirvoColor.White } });
