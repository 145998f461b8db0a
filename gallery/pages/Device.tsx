import { QueryClientProvider } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { queryClient } from '@/core/api';
import { copyText } from '@/platform/clipboard';
import { deviceLinking } from '@/platform/linking';
import { setStatusBar } from '@/platform/status-bar';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { MirvoTextInput } from '@/ui/components/MirvoTextInput';
import { Typography } from '@/ui/components/Typography';
import { haptic, vibration } from '@/ui/haptics';
import { runAfterKeyboardDismiss } from '@/ui/hooks/runAfterKeyboardDismiss';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { useKeyboardVisible } from '@/ui/hooks/useKeyboardVisible';
import { useLocation } from '@/ui/hooks/useLocation';
import { useMessagingPermission } from '@/ui/hooks/useMessagingPermission';
import { useOpenSettings } from '@/ui/hooks/useOpenSettings';
import { MirvoColor } from '@/ui/tokens/colors';

import { useUrl } from '../../src/core/config/useUrl';
import { Sheet, Specimen } from '../Specimen';

type Note = (entry: string) => void;

function Actions({ actions }: { actions: Record<string, () => unknown> }) {
  return (
    <View style={styles.row}>
      {Object.entries(actions).map(([name, act]) => (
        <MirvoButton key={name} size="small" onPress={() => void act()}>
          {name}
        </MirvoButton>
      ))}
    </View>
  );
}

function Permissions({ note }: { note: Note }) {
  const { isAgreeLocationPermission, getLocation } = useLocation();
  const { isAgreeNotificationPermission, refetchMessagingPermission } = useMessagingPermission();
  const openSettings = useOpenSettings();
  const locate = () =>
    getLocation({
      onPosition: ({ coords }) => note(`at ${coords.latitude}, ${coords.longitude}`),
      onFailure: note,
    });
  return (
    <Specimen
      name={`Location: ${isAgreeLocationPermission}, notifications: ${isAgreeNotificationPermission}`}
    >
      <Actions
        actions={{ locate, 'ask for notifications': refetchMessagingPermission, openSettings }}
      />
    </Specimen>
  );
}

function Keyboard({ note }: { note: Note }) {
  const isVisible = useKeyboardVisible();
  const [isHandling, setIsHandling] = useState(false);
  useBackHandler(() => {
    if (isHandling) note('back button or Escape');
    return isHandling;
  });
  return (
    <Specimen name={`Keyboard: ${isVisible}`} style={styles.column}>
      <MirvoTextInput placeholder="Text" containerStyle={styles.field} />
      <Actions
        actions={{
          'after the keyboard': () => runAfterKeyboardDismiss(() => note('keyboard gone')),
          [`handle back: ${isHandling}`]: () => setIsHandling(!isHandling),
        }}
      />
    </Specimen>
  );
}

function Device() {
  const [log, setLog] = useState<string[]>([]);
  const note = (entry: string) => setLog((entries) => [...entries, entry].slice(-6));
  const { external } = useUrl();
  return (
    <Sheet>
      <Typography variant="caption1M">{log.join(' · ') || '–'}</Typography>
      <Permissions note={note} />
      <Keyboard note={note} />
      <Specimen name="Haptics and vibration">
        <Actions
          actions={{
            tick: () => haptic(),
            heavy: () => haptic('impactHeavy'),
            success: () => haptic('notificationSuccess'),
            'vibrate on': () => vibration.vibrate([200, 400], true),
            'vibrate off': vibration.cancel,
          }}
        />
      </Specimen>
      <Specimen name="Clipboard, links, status bar">
        <Actions
          actions={{
            copy: async () => note(`copied: ${await copyText('톨반 ソルヴァン')}`),
            'open a page': () => deviceLinking.openUrl(external.helpChannelTalk),
            'open nothing': () => deviceLinking.openUrl(''),
            'purple bar': () =>
              setStatusBar({
                barStyle: { style: 'light-content' },
                backgroundColor: { color: MirvoColor.MirvoPurple },
              }),
            'plain bar': () => setStatusBar({ barStyle: { style: 'dark-content' } }),
          }}
        />
      </Specimen>
    </Sheet>
  );
}

export default function DevicePage() {
  return (
    <QueryClientProvider client={queryClient}>
      <Device />
    </QueryClientProvider>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  column: { gap: 8 },
  field: { height: 44, paddingHorizontal: 12, backgroundColor: MirvoColor.Gray200 },
});
