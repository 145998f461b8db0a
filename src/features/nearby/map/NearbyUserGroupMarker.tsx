import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import type { NearbyCell } from '@/core/api/records/match';
import { MapCircle, MapMarker } from '@/platform/map';
import { ProfileAvatar } from '@/ui/components/ProfileAvatar';
import { Typography } from '@/ui/components/Typography';
import { Illustration } from '@/ui/illustrations';
import { MirvoColor } from '@/ui/tokens/colors';

import { NEARBY } from '../measures';
import { useMapCustomMarker } from './useMapCustomMarker';

const FADE_MS = 300;

type NearbyUserGroupMarkerProps = {
  nearbyHexItem: NearbyCell;
  selectedHexId?: string;
  onPress: (cell: NearbyCell) => void;
};

function discColor(isSelected: boolean, isRead: boolean) {
  if (isSelected) return MirvoColor.MirvoPurpleOp15;
  return isRead ? MirvoColor.BlackOp05 : MirvoColor.MirvoPurpleOp07;
}

/** A cell with people. Its bubble makes room for the pin while the cell is the chosen one. */
export function NearbyUserGroupMarker({
  nearbyHexItem: cell,
  selectedHexId,
  onPress,
}: NearbyUserGroupMarkerProps) {
  const { lat, lon, isRead, profileImages, nearbyDistrict } = cell;
  const { isLoaded, handleToggleLoadEnd } = useMapCustomMarker();
  const [opacity] = useState(() => new Animated.Value(0));
  /** How the last fade has left the bubble. */
  const [restsAt, setRestsAt] = useState<'shown' | 'hidden'>();
  const isSelected = cell.hexId === selectedHexId;
  const hasSelection = selectedHexId !== undefined;

  useEffect(() => {
    if (!isLoaded || !hasSelection) return;
    Animated.timing(opacity, {
      toValue: isSelected ? 0 : 1,
      duration: FADE_MS,
      easing: Easing.inOut(Easing.ease),
      // A marker's opacity belongs to the map, out of reach for the native animations.
      useNativeDriver: false,
    }).start(({ finished }) => {
      if (finished) setRestsAt(isSelected ? 'hidden' : 'shown');
    });
  }, [isLoaded, hasSelection, isSelected, opacity]);

  const isAway = restsAt === 'hidden' && (isSelected || !hasSelection);
  const coordinate = { latitude: lat, longitude: lon };
  return (
    <>
      <MapCircle
        center={coordinate}
        radius={NEARBY.map.radius.fetchableApi}
        color={discColor(isSelected, isRead)}
      />
      {!isAway && (
        <MapMarker
          coordinate={coordinate}
          label={`${nearbyDistrict} 친구 보기`.trim()}
          opacity={opacity}
          tracksViewChanges={isSelected || restsAt !== 'shown'}
          onPress={() => onPress(cell)}
        >
          <View style={styles.frame}>
            <View>
              <Illustration
                type={isRead ? 'NearbyBubbleInactive' : 'NearbyBubbleActive'}
                width={BUBBLE.width}
                height={BUBBLE.height}
              />
              <View style={styles.faces}>
                <Illustration
                  type="NearbyBubbleEllipsis"
                  width={FACE}
                  height={FACE}
                  style={styles.ellipsis}
                />
                <ProfileAvatar
                  uri={profileImages?.[0]}
                  size={FACE}
                  borderWidth={1.2}
                  containerStyle={styles.face}
                  onLoadEnd={() => handleToggleLoadEnd(true)}
                />
              </View>
              {nearbyDistrict !== '' && (
                <View style={styles.district}>
                  <Typography
                    variant="caption1LinkSb"
                    color={isRead ? 'black-op-40' : 'mirvo-purple-op-60'}
                    numberOfLines={1}
                  >
                    {nearbyDistrict}
                  </Typography>
                </View>
              )}
            </View>
          </View>
        </MapMarker>
      )}
    </>
  );
}

const FRAME = 120;
const BUBBLE = { width: 48, height: 52 };
const FACE = 24;

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    width: FRAME,
    height: FRAME,
    borderRadius: FRAME / 2,
  },
  faces: { position: 'absolute', top: 10, alignSelf: 'center', width: FACE, height: FACE },
  face: { position: 'absolute', top: -3, left: -6 },
  ellipsis: { position: 'absolute', top: 3, left: 6 },
  district: {
    position: 'absolute',
    bottom: -20,
    left: (BUBBLE.width - FRAME) / 2,
    width: FRAME,
    alignItems: 'center',
  },
});
