import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useSplash } from '@/core/splash/useSplash';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { StatusView } from '@/ui/components/StatusView';
import { MirvoColor } from '@/ui/tokens/colors';

type SessionNetworkErrorViewProps = {
  isLoading?: boolean;
  onRetry: () => void;
  /** Nobody has to stay before a door that never opens. */
  onSignOut: () => void;
};

/** Stands in for the app while nobody can say whether the stored session still holds, or whose it is. */
export function SessionNetworkErrorView({
  isLoading,
  onRetry,
  onSignOut,
}: SessionNetworkErrorViewProps) {
  const { t } = useTranslation();
  const { hideSplash, isSplashFinished } = useSplash();

  useEffect(() => {
    if (isSplashFinished) hideSplash();
  }, [hideSplash, isSplashFinished]);

  return (
    <View style={styles.screen}>
      <StatusView.NetworkError isLoading={isLoading} onRetry={onRetry}>
        <MirvoButton type="text" onPress={onSignOut}>
          {t('로그아웃.t')}
        </MirvoButton>
      </StatusView.NetworkError>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: MirvoColor.White },
});
