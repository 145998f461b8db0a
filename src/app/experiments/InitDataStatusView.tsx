import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useAuthGatewayQuery, useMyProfile } from '@/core/session';
import { LoadingIndicator } from '@/ui/components/LoadingIndicator';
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

  const hasFailed = hasAuthGatewayFailed || hasProfileFailed || isRetrying;
  return (
    <View style={styles.screen}>
      {hasFailed ? (
        <StatusView.NetworkError isLoading={isRetrying} onRetry={() => void retry()} />
      ) : (
        <Animated.View style={lateAppearance}>
          <LoadingIndicator />
        </Animated.View>
      )}
    </View>
  );
}

/** Most starts are over before a spinner would be more than a flicker. */
const lateAppearance = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDelay: 500,
  animationDuration: 200,
  animationFillMode: 'both',
} as const;

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: MirvoColor.White,
  },
});
