import { BottomSheetScrollView, BottomSheetView } from '@gorhom/bottom-sheet';
import { useImperativeHandle, useReducer, useRef, useState, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ContainedButton } from '@/ui/components/ContainedButton';
import { CustomButton } from '@/ui/components/CustomButton';
import { Typography } from '@/ui/components/Typography';
import { useKeyboardHeight } from '@/ui/hooks/useKeyboardHeight';
import { LoadingModalWithDescription } from '@/ui/overlays/LoadingModalWithDescription';
import { MirvoColor } from '@/ui/tokens/colors';

import type { BottomSheetOption } from './bottomSheetOption';
import { CalmButtons } from './CalmButtons';
import { SheetView, type SheetViewHandle } from './SheetView';
import { useButtonPress } from './useButtonPress';

const STANDARD_HANDLE_HEIGHT = 24;
const STANDARD_SNAP_POINTS = ['60%'];
const FIT_MS = 300;

export type MirvoBottomSheetHandle = {
  open: (duration?: number) => void;
  hide: (duration?: number) => void;
  /** Does nothing under `preventClosingUnlessClickButton`. */
  close: () => void;
  forceClose: () => void;
};

type MirvoBottomSheetProps = BottomSheetOption & {
  ref?: Ref<MirvoBottomSheetHandle>;
  /** Changes when another sheet takes this one's place in the same view. */
  sheetId?: number;
};

function TitleBlock({ option }: { option: BottomSheetOption }) {
  const { HeaderComponent, TitleComponent, title, Body1Component, description } = option;
  // Under a centred picture the texts stand on the same axis.
  const align = HeaderComponent ? 'center' : undefined;
  return (
    <View>
      {TitleComponent}
      {title !== undefined && (
        <Typography variant="titleB" align={align} role="heading" style={styles.text}>
          {title}
        </Typography>
      )}
      {Body1Component}
      {description !== undefined && (
        <Typography
          variant="bigBody3M"
          color="black-op-40"
          align={align}
          style={[styles.text, styles.description]}
        >
          {description}
        </Typography>
      )}
    </View>
  );
}

type ButtonBlockProps = { option: BottomSheetOption; movement: string; close: () => void };

function ButtonBlock({ option, movement, close }: ButtonBlockProps) {
  const { ButtonComponent, primaryButton, secondaryButton, buttonContainerStyle } = option;
  const { press, busyLabel } = useButtonPress(close);
  if (!ButtonComponent && !primaryButton && !secondaryButton) return null;
  const mainButtons = (
    <>
      {ButtonComponent}
      {primaryButton && (
        <ContainedButton
          size="large"
          disabled={primaryButton.disabled}
          loadingIndicatorVisible={primaryButton.label === busyLabel}
          onPress={() => press(primaryButton)}
        >
          {primaryButton.label}
        </ContainedButton>
      )}
    </>
  );
  return (
    <View style={[styles.buttons, buttonContainerStyle]}>
      {option.costs ? <CalmButtons movement={movement}>{mainButtons}</CalmButtons> : mainButtons}
      {secondaryButton && (
        <CustomButton
          size="large"
          disabled={secondaryButton.disabled}
          loadingIndicatorVisible={secondaryButton.label === busyLabel}
          textStyle={styles.secondaryLabel}
          style={styles.secondaryButton}
          onPress={() => press(secondaryButton)}
        >
          {secondaryButton.label}
        </CustomButton>
      )}
    </View>
  );
}

/** Content that is too high for the screen moves up, so that its buttons stay in reach. */
function useFitToScreen() {
  const [screenHeight, setScreenHeight] = useState(useWindowDimensions().height);
  const [handleHeight, setHandleHeight] = useState(STANDARD_HANDLE_HEIGHT);
  const { top } = useSafeAreaInsets();
  const [contentHeight, setContentHeight] = useState(0);
  const shift = Math.min(0, screenHeight - top - handleHeight - contentHeight);

  const fitStyle = useAnimatedStyle(
    () => ({ transform: [{ translateY: withTiming(shift, { duration: FIT_MS }) }] }),
    [shift],
  );
  /** A covered screen measures nothing. */
  const measured = (keep: (height: number) => void) => (height: number) => {
    if (height > 0) keep(height);
  };
  return {
    fitStyle,
    onScreenHeight: measured(setScreenHeight),
    onHandleHeight: measured(setHandleHeight),
    onContentHeight: measured(setContentHeight),
  };
}

/** Every sheet of the app that is described by an option record. */
export function MirvoBottomSheet({ ref, sheetId, ...option }: MirvoBottomSheetProps) {
  const {
    scrollable = false,
    preventClosingUnlessClickButton = false,
    enablePanDownToClose = !preventClosingUnlessClickButton,
  } = option;
  const sheet = useRef<SheetViewHandle>(null);
  const [moves, countMove] = useReducer((count: number) => count + 1, 0);
  const { fitStyle, onScreenHeight, onHandleHeight, onContentHeight } = useFitToScreen();

  const forceClose = () => sheet.current?.close();
  const close = () => {
    if (!preventClosingUnlessClickButton) forceClose();
  };
  useImperativeHandle(ref, () => ({
    open: (duration) => sheet.current?.open(duration),
    hide: (duration) => sheet.current?.close(duration),
    close,
    forceClose,
  }));

  const handleMove = (isOpening: boolean) => {
    if (option.costs) countMove();
    option.onStateChange?.(isOpening);
  };

  const buttons = (
    <ButtonBlock option={option} movement={`${sheetId} ${moves}`} close={forceClose} />
  );
  const footer = <FooterBlock option={option} />;
  return (
    <>
      <LoadingModalWithDescription visible={option.primaryButton?.loading === true} />
      <SheetView
        ref={sheet}
        title={option.title}
        snapPoints={scrollable ? (option.snapPoints ?? STANDARD_SNAP_POINTS) : undefined}
        startsClosed={option.defaultIndex !== 0}
        enablePanDownToClose={enablePanDownToClose}
        HandleComponent={option.HandleComponent}
        BackdropComponent={option.BackdropComponent}
        handleStyle={option.handleStyle}
        handleIndicatorStyle={option.handleIndicatorStyle}
        onHandleHeight={onHandleHeight}
        onScreenHeight={onScreenHeight}
        onPressBackdrop={close}
        isPinned={preventClosingUnlessClickButton}
        onMove={handleMove}
        onClosed={() => option.onClose?.()}
      >
        {scrollable ? (
          <>
            {option.HeaderComponent}
            <TitleBlock option={option} />
            <BottomSheetScrollView
              style={styles.fill}
              contentContainerStyle={option.containerStyle}
              keyboardShouldPersistTaps={option.keyboardShouldPersistTaps ?? 'handled'}
              keyboardDismissMode="interactive"
              bounces={false}
            >
              {option.Body2Component}
            </BottomSheetScrollView>
            {buttons}
            {footer}
          </>
        ) : (
          <BottomSheetView
            onLayout={({ nativeEvent }) => onContentHeight(nativeEvent.layout.height)}
          >
            <Animated.View style={[option.containerStyle, fitStyle]}>
              {option.HeaderComponent}
              <TitleBlock option={option} />
              {option.Body2Component}
              {buttons}
              {footer}
            </Animated.View>
          </BottomSheetView>
        )}
      </SheetView>
    </>
  );
}

function FooterBlock({ option }: { option: BottomSheetOption }) {
  const { bottom } = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  return (
    <View style={[styles.footer, option.footerContainerStyle]}>
      {option.FooterComponent}
      <View style={{ height: Math.max(keyboardHeight, bottom) }} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  text: { paddingHorizontal: 16 },
  description: { marginTop: 8 },
  buttons: { paddingHorizontal: 16, paddingTop: 24 },
  footer: { paddingTop: 16 },
  secondaryButton: { marginTop: 8 },
  secondaryLabel: { color: MirvoColor.Gray800, fontSize: 14 },
});
