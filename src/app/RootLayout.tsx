import { QueryClientProvider } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { amplitudeClient, singularClient } from '@/core/analytics';
import { DataSourceProvider, queryClient } from '@/core/api';
import { startBugsnag } from '@/core/crash';
import { useClearAppIconBadge } from '@/core/push';
import { ChatProvider } from '@/features/chat/connection/ChatProvider';
import { PurchaseProvider } from '@/features/store/core/PurchaseProvider';
import { GestureRoot } from '@/platform/gesture-root';
import { KeyboardProvider } from '@/platform/keyboard-provider';
import { launchScreen } from '@/platform/launch-screen';
import { CrashView } from '@/ui/components/CrashView';
import { ErrorBoundary } from '@/ui/components/ErrorBoundary';
import {
  GlobalLoadingProvider,
  InternalNotificationProvider,
  ModalProvider,
  PopupProvider,
  TagNotificationProvider,
} from '@/ui/overlays';
import { BottomSheetProvider } from '@/ui/sheets';

import { BadgeProvider } from './badges/BadgeProvider';
import { BridgeProvider } from './bridge/BridgeProvider';
import { ConfigProvider } from './config/ConfigProvider';
import { DeeplinkProvider } from './deeplink/DeeplinkProvider';
import { StatsigProvider } from './experiments/StatsigProvider';
import { I18nProvider } from './i18n/I18nProvider';
import { supplyLateParts } from './late/supplyLateParts';
import { SessionLifecycle } from './lifecycle/SessionLifecycle';
import { MaintenanceBlocker } from './maintenance/MaintenanceBlocker';
import { CountryProvider } from './market/CountryProvider';
import { LateLabFab } from './navigation/LateLabFab';
import { MainStackNavigation } from './navigation/MainStackNavigation';
import { nest } from './nest';
import { SessionProvider } from './session/SessionProvider';
import { SplashProvider } from './splash/SplashProvider';
import { ChannelTalkWrapper } from './support/ChannelTalkWrapper';

supplyLateParts();
launchScreen.keep();
startBugsnag();
amplitudeClient.init();
singularClient.init();

/** Outermost first: each provider uses only what those before it serve. */
const AppServices = nest([
  CountryProvider,
  I18nProvider,
  SplashProvider,
  DeeplinkProvider,
  ConfigProvider,
  DataSourceProvider,
  MaintenanceBlocker,
  ChannelTalkWrapper,
  ChatProvider,
  GlobalLoadingProvider,
  PopupProvider,
  SessionProvider,
  TagNotificationProvider,
  PurchaseProvider,
  InternalNotificationProvider,
  ModalProvider,
  SessionLifecycle,
  StatsigProvider,
  BottomSheetProvider,
  BridgeProvider,
  BadgeProvider,
]);

/** The splash may have gone with the app, but not the platform's own. */
const RootCrashView = ({ redraw }: { redraw: () => void }) => (
  <View style={styles.fill} onLayout={launchScreen.hide}>
    <CrashView onRetry={redraw} onLeave={redraw} />
  </View>
);

export function RootLayout() {
  useClearAppIconBadge();
  return (
    <QueryClientProvider client={queryClient}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <KeyboardProvider>
          <GestureRoot style={styles.fill}>
            <ErrorBoundary section="root" fallback={(redraw) => <RootCrashView redraw={redraw} />}>
              <AppServices>
                <MainStackNavigation />
                <LateLabFab />
              </AppServices>
            </ErrorBoundary>
          </GestureRoot>
        </KeyboardProvider>
      </SafeAreaProvider>
    </QueryClientProvider>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
