import BottomSheet, { useBottomSheet, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Touchable } from '@/ui/components/Touchable';
import { haptic } from '@/ui/haptics';
import { SheetBackground } from '@/ui/sheets/SheetBackground';
import { useKeptPosition } from '@/ui/sheets/useKeptPosition';
import { MirvoColor } from '@/ui/tokens/colors';

import { NEARBY } from '../measures';
import { useNearby } from '../state/NearbyContext';
import { NearbyBottomSheetCardList } from './NearbyBottomSheetCardList';
import type { NearbyBottomSheetCardListProps } from './NearbyBottomSheetCardList';
import { NearbyBottomSheetHandle } from './NearbyBottomSheetHandle';

const { duration, easing, snapPoints } = NEARBY.bottomSheet;

const Position = { MIN: 0, DEFAULT: 1, MAX: 2 };
const standardMove = { duration, easing };
const bounce = { duration: 100, easing };
const ARRIVAL_DELAY = 100;

/** Takes the touches beside a sheet that has been drawn up; the first one lets it down. */
function Backdrop({ animatedIndex }: BottomSheetBackdropProps) {
  const { snapToIndex } = useBottomSheet();
  const [isUp, setIsUp] = useState(false);
  useAnimatedReaction(
    () => animatedIndex.get() > Position.DEFAULT + 0.01,
    (isNowUp, wasUp) => {
      if (isNowUp !== wasUp) scheduleOnRN(setIsUp, isNowUp);
    },
  );
  return isUp ? (
    <Touchable
      label="친구 목록 내리기"
      onPress={() => snapToIndex(Position.DEFAULT, standardMove)}
      style={StyleSheet.absoluteFill}
    />
  ) : null;
}

export type NearbyBottomSheetRef = { snapToDefault: () => void };

type NearbyBottomSheetProps = NearbyBottomSheetCardListProps & {
  ref?: Ref<NearbyBottomSheetRef>;
  disableGesture: boolean;
};

/** Lies over the lower part of the map: out of the way while it moves, and up when people arrive. */
export function NearbyBottomSheet({ ref, disableGesture, ...listProps }: NearbyBottomSheetProps) {
  const { hasCardListCache, isEmptyCardList, isLoadingCardList } = listProps;
  const { isPinMoving } = useNearby();
  const sheet = useRef<BottomSheet>(null);
  const arriving = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Only a list that the user has waited for draws the sheet up. */
  const isAwaited = useRef(false);

  const isListReady = hasCardListCache && !isLoadingCardList;
  const [hasNobody, setHasNobody] = useState(false);
  if (isListReady && hasNobody !== isEmptyCardList) setHasNobody(isEmptyCardList);

  const snapTo = (position: number, move = standardMove) =>
    sheet.current?.snapToIndex(position, move);
  useImperativeHandle(ref, () => ({ snapToDefault: () => snapTo(Position.DEFAULT) }));

  useEffect(() => {
    if (isPinMoving) {
      sheet.current?.snapToIndex(Position.MIN, standardMove);
      return undefined;
    }
    const returning = setTimeout(
      () => sheet.current?.snapToIndex(Position.DEFAULT, standardMove),
      NEARBY.pin.animationDuration.down,
    );
    return () => clearTimeout(returning);
  }, [isPinMoving]);

  const showArrival = useEffectEvent(() => {
    snapTo(Position.MAX);
    if (!isEmptyCardList) haptic('impactHeavy');
  });
  useEffect(() => {
    if (!isListReady) {
      isAwaited.current = true;
    } else if (isAwaited.current) {
      isAwaited.current = false;
      arriving.current = setTimeout(() => showArrival(), ARRIVAL_DELAY);
    }
  }, [isListReady]);
  useEffect(() => () => clearTimeout(arriving.current), []);

  const place = useKeptPosition({
    sheet,
    first: Position.DEFAULT,
    onChange: (position) => {
      if (position === Position.MIN && !isPinMoving) snapTo(Position.DEFAULT, bounce);
    },
  });

  return (
    <View style={[styles.room, place.isLost && styles.lost]} onLayout={place.measureRoom}>
      <BottomSheet
        ref={sheet}
        index={Position.DEFAULT}
        snapPoints={hasNobody ? snapPoints.empty : snapPoints.default}
        enableDynamicSizing={false}
        enableContentPanningGesture={!disableGesture}
        enableHandlePanningGesture={!disableGesture}
        enablePanDownToClose={false}
        enableOverDrag
        overDragResistanceFactor={1}
        animationConfigs={standardMove}
        handleComponent={NearbyBottomSheetHandle}
        backdropComponent={isEmptyCardList ? undefined : Backdrop}
        backgroundComponent={SheetBackground}
        backgroundStyle={styles.background}
        containerStyle={clipped}
        accessible={false}
        accessibilityRole={null}
        accessibilityLabel={null}
        onChange={place.handleChange}
      >
        {place.watch}
        <NearbyBottomSheetCardList {...listProps} />
      </BottomSheet>
    </View>
  );
}

/** Browsers scroll what is only hidden to whatever takes the focus, and with it the whole sheet. */
const clipped: ViewStyle = Platform.select<object>({ default: {}, web: { overflow: 'clip' } });

const styles = StyleSheet.create({
  room: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
  lost: { opacity: 0 },
  background: {
    borderRadius: 20,
    backgroundColor: MirvoColor.White,
    boxShadow: `0px -2px 12px ${MirvoColor.BlackOp10}`,
  },
});
