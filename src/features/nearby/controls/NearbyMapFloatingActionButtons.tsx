import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import { NEARBY } from '../measures';
import { useNearby } from '../state/NearbyContext';
import { FLOATING_BUTTON_SIZE } from './floatingButtonSize';
import { NearbyHotSpotBtn } from './NearbyHotSpotBtn';
import { NearbyMapGoToMyLocationBtn } from './NearbyMapGoToMyLocationBtn';
import { NearbyReloadCardListBtn } from './NearbyReloadCardListBtn';

const { minHeight, handleHeight, duration, easing } = NEARBY.bottomSheet;
const MARGIN = 16;
/** Far enough to lie below the edge of the sheet, which is down to its handle then. */
const WAY_DOWN = minHeight - handleHeight + FLOATING_BUTTON_SIZE + MARGIN + 12;

type NearbyMapFloatingActionButtonsProps = {
  isNoPeopleNearby: boolean;
  isMyHexIdSelected: boolean;
  showReloadCardListBtn: boolean;
  handleGoToMyLocation: () => void;
  handleGoToHotSpot: () => void;
  handleResetCacheHexAndCardList: () => void | Promise<void>;
};

/** The buttons over the map, out of the way while it moves. */
export function NearbyMapFloatingActionButtons({
  isNoPeopleNearby,
  isMyHexIdSelected,
  showReloadCardListBtn,
  handleGoToMyLocation,
  handleGoToHotSpot,
  handleResetCacheHexAndCardList,
}: NearbyMapFloatingActionButtonsProps) {
  const { isPinMoving, isMyLocationEqualToMapLocation } = useNearby();
  const offset = useSharedValue(0);

  useEffect(() => {
    const timing = { duration, easing };
    offset.set(
      isPinMoving
        ? withTiming(WAY_DOWN, timing)
        : withDelay(NEARBY.pin.animationDuration.down, withTiming(0, timing)),
    );
  }, [isPinMoving, offset]);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  return (
    <Animated.View style={[styles.row, slide]}>
      <View style={styles.middle}>
        {showReloadCardListBtn ? (
          <NearbyReloadCardListBtn onPress={handleResetCacheHexAndCardList} />
        ) : (
          !isNoPeopleNearby && isMyHexIdSelected && <NearbyHotSpotBtn onPress={handleGoToHotSpot} />
        )}
      </View>
      <NearbyMapGoToMyLocationBtn
        disabled={isMyLocationEqualToMapLocation}
        handlePress={handleGoToMyLocation}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    bottom: minHeight + MARGIN,
    left: MARGIN,
    right: MARGIN,
    alignItems: 'flex-end',
    height: FLOATING_BUTTON_SIZE,
    pointerEvents: 'box-none',
  },
  middle: { position: 'absolute', alignSelf: 'center', pointerEvents: 'box-none' },
});
