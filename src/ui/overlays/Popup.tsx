import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { reportBugsnag } from '@/core/crash';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { ModalWindow } from './ModalWindow';

type PopupButton = {
  label: string;
  /** True closes the popup, false keeps it open. */
  onPress: () => boolean | Promise<boolean>;
};

export type PopupOption = {
  title: string;
  description?: string;
  BodyComponent?: ReactNode;
  primaryButton?: PopupButton;
  secondaryButton?: PopupButton;
  options?: {
    /** Pins the popup: only the next `open` takes it away. */
    closingDisabled?: boolean;
  };
};

export type PopupHandle = { open: (option: PopupOption) => void; close: () => void };

type PopupProps = {
  ref?: Ref<PopupHandle>;
  /** Runs each time the popup has faded out. */
  onClose: () => void;
};

type Shown = { option: PopupOption; isVisible: boolean };

const closed = (shown: Shown): Shown =>
  shown.option.options?.closingDisabled ? shown : { ...shown, isVisible: false };

/** The app's centred dialog. It holds one record at a time; opening anew replaces it whole. */
export function Popup({ ref, onClose }: PopupProps) {
  const [{ option, isVisible }, setShown] = useState<Shown>({
    option: { title: '' },
    isVisible: false,
  });
  const [busyButton, setBusyButton] = useState<PopupButton>();
  const pressed = useRef<PopupButton>(undefined);
  const { title, description, BodyComponent, primaryButton, secondaryButton } = option;

  const open = (next: PopupOption) => {
    pressed.current = undefined;
    setBusyButton(undefined);
    setShown({ option: next, isVisible: true });
  };
  const close = () => setShown(closed);
  useImperativeHandle(ref, () => ({ open, close }), []);

  const press = async (button: PopupButton) => {
    if (pressed.current) return;
    pressed.current = button;
    try {
      const answer = button.onPress();
      if (typeof answer !== 'boolean') setBusyButton(button);
      // The handler may have opened the next popup, which is not this button's to close.
      if (await answer) setShown((shown) => (shown.option === option ? closed(shown) : shown));
    } catch (error) {
      reportBugsnag(error, { section: 'popup', values: { button: button.label } });
    }
    // The next popup, opened meanwhile, may wait for a press of its own.
    if (pressed.current !== button) return;
    pressed.current = undefined;
    setBusyButton(undefined);
  };

  return (
    <ModalWindow
      isVisible={isVisible}
      label={title}
      backdropColor="rgba(15, 15, 15, 0.4)"
      onRequestClose={close}
      onHidden={onClose}
    >
      <View style={styles.card}>
        <ScrollView
          alwaysBounceVertical={false}
          style={styles.texts}
          contentContainerStyle={styles.textContent}
        >
          <Typography variant="subtitleSb" align="center" role="heading">
            {title}
          </Typography>
          {description !== undefined && (
            <Typography variant="body3M" color="black-op-40" letterSpacing={0} align="center">
              {description}
            </Typography>
          )}
          {BodyComponent}
        </ScrollView>
        {primaryButton && (
          <MirvoButton
            style={styles.primary}
            loadingIndicatorVisible={busyButton === primaryButton}
            onPress={() => press(primaryButton)}
          >
            {primaryButton.label}
          </MirvoButton>
        )}
        {secondaryButton && (
          <Touchable
            label={secondaryButton.label}
            hitSlop={{ top: 8, bottom: 14, left: 16, right: 16 }}
            style={({ pressed }) => [styles.secondary, pressed && styles.pressed]}
            onPress={() => press(secondaryButton)}
          >
            <Typography variant="subButtonSb" color="black-op-60" align="center">
              {secondaryButton.label}
            </Typography>
          </Touchable>
        )}
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '75%',
    minWidth: 270,
    maxWidth: 400,
    maxHeight: '80%',
    gap: 16,
    padding: 20,
    borderRadius: 12,
    backgroundColor: MirvoColor.White,
  },
  texts: { flexGrow: 0, flexShrink: 1 },
  textContent: { alignItems: 'center', gap: 8 },
  primary: { alignSelf: 'stretch' },
  secondary: { alignSelf: 'center', justifyContent: 'center', height: 22 },
  pressed: { opacity: 0.5 },
});
