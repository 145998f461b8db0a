import { useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { KeyboardAvoidingView } from '@/ui/components/KeyboardAvoidingView';
import { useTagNotification } from '@/ui/overlays';

import { NearbyMapFloatingActionButtons } from '../controls/NearbyMapFloatingActionButtons';
import { NearbyMapFloatingPlaceLabel } from '../controls/NearbyMapFloatingPlaceLabel';
import { NearbyOnboardingOverlay } from '../controls/NearbyOnboardingOverlay';
import { useNearbyCardList } from '../data/useNearbyCardList';
import { useNearbyHexList } from '../data/useNearbyHexList';
import { NearbyMapLayer, type NearbyMapLayerHandle } from '../map/NearbyMapLayer';
import { NearbySwipeEdge } from '../map/NearbySwipeEdge';
import { NearbyBottomSheet, type NearbyBottomSheetRef } from '../sheet/NearbyBottomSheet';
import { findHotSpotCell } from '../state/findHotSpotCell';
import { useNearby } from '../state/NearbyContext';
import { useNearbyOnboarding } from './useNearbyOnboarding';
import { useUpdateNearbyMessage } from './useUpdateNearbyMessage';

const systemVersion = Number.parseFloat(
  String(Platform.OS === 'android' ? Platform.constants.Release : Platform.Version),
);
const keyboardBehavior = systemVersion > 14 ? 'padding' : 'height';

/** The map with the people around the user. */
export function NearbyContainer() {
  const {
    mapLocation,
    myLocation,
    myDelta,
    maxSearchRadius,
    isMyLocationEqualToMapLocation,
    updateMapLocation,
  } = useNearby();
  const { open: openToast } = useTagNotification();
  const map = useRef<NearbyMapLayerHandle>(null);
  const sheet = useRef<NearbyBottomSheetRef>(null);
  const [isCardSetOver, setIsCardSetOver] = useState(false);

  const {
    hexListLoadingType,
    myLocationHexId,
    selectedHexId,
    nearbyMessageUserCount,
    currentNearbyDistrict,
    originNearbyHexList,
    nearbyHexList,
    loadingUserProfileImages,
    isLoadingHexList,
    isErrorHexList,
    triggerNearbyHexListApi,
    resetCacheHexAndCardList,
    reloadHexList,
  } = useNearbyHexList({
    mapLocation,
    myLocation,
    myDelta,
    isMyLocationEqualToMapLocation,
    updateMapLocation,
    openToast: (option) => map.current?.openToast(option),
  });
  const { isErrorCardList, ...cardList } = useNearbyCardList({
    hexId: selectedHexId,
    enabled: !isLoadingHexList,
  });
  const {
    showOnboardingGuide,
    showOnboardingTouchOverlay,
    startOnboarding,
    handleCloseOnboardingGuide,
  } = useNearbyOnboarding({ isLoadingHexList });
  const handleUpdateNearbyMessage = useUpdateNearbyMessage({ nearbyMessageUserCount });

  const goTo = (latitude: number, longitude: number) => {
    map.current?.animateToSelectedRegion({ latitude, longitude, ...myDelta });
  };
  const handleGoToMyLocation = () => {
    if (!isMyLocationEqualToMapLocation) goTo(myLocation.latitude, myLocation.longitude);
  };
  const handleGoToHotSpot = () => {
    const cell = findHotSpotCell(
      nearbyHexList,
      myLocation.latitude,
      myLocation.longitude,
      maxSearchRadius,
    );
    if (cell) goTo(cell.lat, cell.lon);
  };
  const handleResetCacheHexAndCardList = async () => {
    if (selectedHexId !== undefined)
      await resetCacheHexAndCardList({ hexId: selectedHexId, ...mapLocation });
    else if (isErrorHexList) await reloadHexList();
    else openToast({ type: 'negative', message: '선택된 동네가 없어요' });
  };

  const hasFailed = isErrorCardList || (isErrorHexList && selectedHexId === undefined);
  const selectedCell = originNearbyHexList.find(({ hexId }) => hexId === selectedHexId);
  return (
    <View style={styles.screen}>
      <KeyboardAvoidingView behavior={keyboardBehavior} style={styles.body}>
        <NearbySwipeEdge />
        {/* The guide has its first words there. */}
        {currentNearbyDistrict !== '' && !showOnboardingGuide && (
          <NearbyMapFloatingPlaceLabel currentNearbyDistrict={currentNearbyDistrict} />
        )}
        <NearbyMapLayer
          ref={map}
          hexListLoadingType={hexListLoadingType}
          myLocationHexId={myLocationHexId}
          selectedHexId={selectedHexId}
          nearbyHexList={nearbyHexList}
          loadingUserProfileImages={loadingUserProfileImages}
          isLoadingHexList={isLoadingHexList}
          triggerNearbyHexListApi={triggerNearbyHexListApi}
          handleGoToMyLocation={handleGoToMyLocation}
          handleUpdateNearbyMessage={handleUpdateNearbyMessage}
          handleGoToUserGroup={({ lat, lon }) => goTo(lat, lon)}
        />
        <NearbyMapFloatingActionButtons
          isNoPeopleNearby={nearbyHexList.length === 0}
          isMyHexIdSelected={selectedHexId === myLocationHexId}
          showReloadCardListBtn={isCardSetOver || isErrorHexList || isErrorCardList}
          handleGoToMyLocation={handleGoToMyLocation}
          handleGoToHotSpot={handleGoToHotSpot}
          handleResetCacheHexAndCardList={handleResetCacheHexAndCardList}
        />
        <NearbyBottomSheet
          ref={sheet}
          {...cardList}
          selectedHexId={selectedHexId}
          onRetry={hasFailed ? () => void handleResetCacheHexAndCardList() : undefined}
          selectedNearbyDistrict={selectedCell?.nearbyDistrict ?? ''}
          disableGesture={isLoadingHexList || showOnboardingGuide}
          handleToggleReloadCardListBtn={setIsCardSetOver}
        />
      </KeyboardAvoidingView>
      {showOnboardingTouchOverlay && (
        <View
          style={styles.cover}
          onStartShouldSetResponder={() => true}
          onResponderGrant={() => {
            sheet.current?.snapToDefault();
            startOnboarding();
          }}
        />
      )}
      {showOnboardingGuide && (
        <NearbyOnboardingOverlay handleCloseOnboardingGuide={handleCloseOnboardingGuide} />
      )}
      {isLoadingHexList && <View style={styles.cover} onStartShouldSetResponder={() => true} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  body: { flex: 1, overflow: 'hidden' },
  cover: { position: 'absolute', inset: 0, zIndex: 1 },
});
