import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { sleep } from '@/core/sleep';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { FLOATING_BUTTON_SIZE } from './floatingButtonSize';

const LABEL = '새로고침';
const REST_MS = 200;

export function NearbyReloadCardListBtn({ onPress }: { onPress: () => void | Promise<void> }) {
  const isBusy = useRef(false);

  const handlePress = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    try {
      await onPress();
    } finally {
      await sleep(REST_MS);
      isBusy.current = false;
    }
  };

  return (
    <MirvoButton
      size="large"
      label={LABEL}
      // A failed reload has been told, and the button stays for the next one.
      onPress={() => void handlePress().catch(() => undefined)}
      style={styles.button}
      textStyle={styles.label}
    >
      {[<Icon key="icon" name="ReloadArrow" size={20} />, LABEL]}
    </MirvoButton>
  );
}

const styles = StyleSheet.create({
  button: {
    gap: 4,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: MirvoColor.Gray300,
    borderRadius: FLOATING_BUTTON_SIZE / 2,
    backgroundColor: MirvoColor.White,
  },
  label: { color: MirvoColor.Black },
});
