import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadingScreen } from '@/app/screens/LoadingScreen';
import { useAuthGatewayQuery, useMyProfile } from '@/core/session';
import { StatusView } from '@/ui/components/StatusView';
import { MirvoColor } from '@/ui/tokens/colors';

/** Stands in for a member's app while their data loads, and offers to try again once it has failed. */
export function InitDataStatusView() {
  const { hasAuthGatewayFailed, refetchAuthGateway } = useAuthGatewayQuery();
  const { isError: hasProfileFailed, refetch: refetchProfile } = useMyProfile();
  const [isRetrying, setIsRetrying] = useState(false);

  const retry = async () => {
    setIsRetrying(true);
    // Query results tell of a failure; these promises don't reject.
    await Promise.all([
      hasAuthGatewayFailed && refetchAuthGateway(),
      hasProfileFailed && refetchProfile(),
    ]);
    setIsRetrying(false);
  };

  if (!hasAuthGatewayFailed && !hasProfileFailed && !isRetrying) return <LoadingScreen />;
  return (
    <View style={styles.screen}>
      <StatusView.NetworkError isLoading={isRetrying} onRetry={() => void retry()} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: MirvoColor.White } });
