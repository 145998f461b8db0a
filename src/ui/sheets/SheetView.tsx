import BottomSheet, {
  BottomSheetBackdrop,
  BottomSheetHandle,
  type BottomSheetBackdropProps,
  type BottomSheetHandleProps,
} from '@gorhom/bottom-sheet';
import {
  createContext,
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type FC,
  type ReactNode,
  type Ref,
} from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import {
  Easing,
  useAnimatedReaction,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { deviceKeyboard } from '@/platform/keyboard';
import { Touchable } from '@/ui/components/Touchable';
import { MirvoColor } from '@/ui/tokens/colors';

import { createClosingWatch, SHEET_ANIMATION_MS } from './closingWatch';
import { hiddenHeight } from './hiddenHeight';
import { SheetBackground } from './SheetBackground';
import { SheetDialog } from './SheetDialog';

const KEYBOARD_GOES_MS = 200;

const movement = { duration: SHEET_ANIMATION_MS, easing: Easing.out(Easing.cubic) };

const movementOf = (duration = SHEET_ANIMATION_MS) => ({ ...movement, duration });

export type SheetViewHandle = {
  open: (duration?: number) => void;
  /** Ends in `onClosed`. */
  close: (duration?: number) => void;
};

type Slots = {
  HandleComponent?: FC<BottomSheetHandleProps>;
  BackdropComponent?: FC<BottomSheetBackdropProps>;
  handleStyle?: StyleProp<ViewStyle>;
  handleIndicatorStyle?: StyleProp<ViewStyle>;
  onHandleHeight?: (height: number) => void;
  onPressBackdrop: () => void;
  /** Only the sheet's own buttons close it. */
  isPinned?: boolean;
};

type SheetViewProps = Slots & {
  ref?: Ref<SheetViewHandle>;
  /** Names the sheet for screen readers. */
  title?: string;
  /** Without them the sheet is as high as its content. */
  snapPoints?: string[];
  startsClosed?: boolean;
  enablePanDownToClose: boolean;
  /** Told how high the screen is on which the sheet moves. */
  onScreenHeight?: (height: number) => void;
  onMove?: (isOpening: boolean) => void;
  onClosed: () => void;
  children: ReactNode;
};

/**
 * The sheet view takes its parts as component types: types made anew at each drawing would mount
 * them anew. So they are these two for good and read here what to draw.
 */
const SlotsContext = createContext<Slots>({ onPressBackdrop: () => undefined });

function Handle(props: BottomSheetHandleProps) {
  const { HandleComponent, handleStyle, handleIndicatorStyle, onHandleHeight } =
    useContext(SlotsContext);
  return (
    <View onLayout={({ nativeEvent }) => onHandleHeight?.(nativeEvent.layout.height)}>
      {HandleComponent ? (
        <HandleComponent {...props} />
      ) : (
        <BottomSheetHandle
          {...props}
          accessible={false}
          accessibilityRole={null}
          accessibilityLabel={null}
          accessibilityHint={null}
          style={handleStyle}
          indicatorStyle={[styles.handleIndicator, handleIndicatorStyle]}
        />
      )}
    </View>
  );
}

/**
 * A sheet that changes its height stands at no index for one frame, in which the backdrop would
 * flash. Looking back by one frame leaves that out.
 */
function useSteadyIndex(animatedIndex: SharedValue<number>) {
  const steady = useSharedValue(-1);
  useAnimatedReaction(
    () => animatedIndex.get(),
    (index, before) => steady.set(Math.max(index, before ?? index)),
  );
  return steady;
}

/** A focused backdrop shows no sign of it, and keyboards have Escape. */
const leftToEscape = Platform.OS === 'web' && { tabIndex: -1 as const };

function Backdrop(props: BottomSheetBackdropProps) {
  const { BackdropComponent, isPinned = false, onPressBackdrop } = useContext(SlotsContext);
  const { t } = useTranslation();
  const hadKeyboard = useRef(false);
  const [shownAt] = useState(Date.now);
  const animatedIndex = useSteadyIndex(props.animatedIndex);
  if (BackdropComponent) return <BackdropComponent {...props} />;

  const handlePress = () => {
    // The second tap of a double tap would take away what the first has opened.
    if (Date.now() - shownAt < SHEET_ANIMATION_MS) return;
    if (hadKeyboard.current) deviceKeyboard.dismiss();
    else onPressBackdrop();
  };

  return (
    <BottomSheetBackdrop
      {...props}
      animatedIndex={animatedIndex}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      opacity={0.4}
      pressBehavior="none"
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      accessibilityHint={null}
    >
      <View
        style={StyleSheet.absoluteFill}
        // Browsers take the focus from a text field as soon as the press has begun.
        onStartShouldSetResponderCapture={() => {
          hadKeyboard.current = deviceKeyboard.isVisible();
          return false;
        }}
      >
        <Touchable
          label={t('닫기.t')}
          aria-hidden={isPinned}
          style={StyleSheet.absoluteFill}
          onPress={handlePress}
          {...leftToEscape}
        />
      </View>
    </BottomSheetBackdrop>
  );
}

/** The platform's sheet with this app's looks, movements and way of closing. */
export function SheetView({
  ref,
  title,
  snapPoints,
  startsClosed = false,
  enablePanDownToClose,
  onScreenHeight,
  onMove,
  onClosed,
  children,
  ...slots
}: SheetViewProps) {
  const insets = useSafeAreaInsets();
  const sheet = useRef<BottomSheet>(null);
  const hasMoved = useRef(false);
  const [screenHeight, setScreenHeight] = useState(0);
  const [restingAt, setRestingAt] = useState(0);
  const [watch] = useState(createClosingWatch);

  useEffect(() => watch.tell(onClosed));
  useEffect(() => watch.stop, [watch]);

  const close = (duration?: number) => {
    // A sheet that has not come up yet can't go down, and would come up after all.
    if (!hasMoved.current) return watch.closed();
    watch.leaving();
    sheet.current?.close(movementOf(duration));
  };
  useImperativeHandle(ref, () => ({
    open: (duration) => sheet.current?.snapToIndex(0, movementOf(duration)),
    close,
  }));

  const handleMove = (from: number, to: number) => {
    const isOpening = to >= 0;
    hasMoved.current = true;
    if (isOpening) watch.opening();
    else watch.leaving();
    onMove?.(isOpening);
    if (from === 0 && !isOpening && deviceKeyboard.isVisible()) {
      deviceKeyboard.dismiss();
      // The sheet comes up again when the keyboard under it goes.
      setTimeout(() => sheet.current?.close(movement), KEYBOARD_GOES_MS);
    }
  };

  const handleScreenHeight = (height: number) => {
    setScreenHeight(height);
    onScreenHeight?.(height);
  };

  return (
    <SlotsContext value={slots}>
      <SheetDialog title={title} onHeight={handleScreenHeight}>
        <BottomSheet
          ref={sheet}
          index={startsClosed ? -1 : 0}
          snapPoints={snapPoints}
          enableDynamicSizing={!snapPoints}
          enableContentPanningGesture={!snapPoints}
          enablePanDownToClose={enablePanDownToClose}
          topInset={insets.top}
          android_keyboardInputMode="adjustResize"
          animationConfigs={movement}
          backgroundComponent={SheetBackground}
          backgroundStyle={styles.background}
          handleComponent={Handle}
          backdropComponent={Backdrop}
          accessible={false}
          accessibilityRole={null}
          accessibilityLabel={null}
          onAnimate={handleMove}
          onChange={(position) => setRestingAt(Math.max(0, position))}
          onClose={watch.closed}
        >
          {snapPoints ? (
            <View
              style={[
                styles.fill,
                { paddingBottom: hiddenHeight(snapPoints, restingAt, screenHeight - insets.top) },
              ]}
            >
              {children}
            </View>
          ) : (
            children
          )}
        </BottomSheet>
      </SheetDialog>
    </SlotsContext>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  background: { backgroundColor: MirvoColor.White, borderRadius: 20 },
  handleIndicator: { width: 40, height: 4, backgroundColor: MirvoColor.Gray200 },
});
