import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useMyProfile } from '@/core/session';
import type { Coordinates } from '@/platform/location';
import { MapMarker } from '@/platform/map';
import { ProfileAvatar } from '@/ui/components/ProfileAvatar';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import type { CityRules } from '../state/cityRules';
import { useMapCustomMarker } from './useMapCustomMarker';

/** How long phones go on taking the marker's picture after something about it has changed. */
const REDRAW_MS = 300;

const NEAR = 72;
const FAR = 48;

/** Degrees between the user's place and the tip of the message, which stands above the picture. */
const messageShift = (zoomRadius: number) => 0.0007 * (zoomRadius * 0.0024);

type NearbyMyProfileMarkerProps = {
  myLocation: Coordinates;
  zoomRadius: number;
  mapRadius: CityRules['mapRadius'];
  myLocationHexId?: string;
  onPress: () => void;
  onPressMessageBox: () => void;
};

/** The user, with what they tell the neighbourhood. */
export function NearbyMyProfileMarker({
  myLocation,
  zoomRadius,
  mapRadius,
  myLocationHexId,
  onPress,
  onPressMessageBox,
}: NearbyMyProfileMarkerProps) {
  const { data: me } = useMyProfile();
  const { isLoaded, handleToggleLoadEnd } = useMapCustomMarker();
  const [pictureLoads, setPictureLoads] = useState(0);
  const picture = me?.data.profile.images?.[0]?.path;
  const message = me?.data.profile.property.nearbyMessage;
  const isNear = zoomRadius <= (mapRadius.max + mapRadius.min) / 2;
  const isCellKnown = myLocationHexId !== undefined;

  useEffect(() => {
    handleToggleLoadEnd(false);
    const drawn = setTimeout(() => handleToggleLoadEnd(true), REDRAW_MS);
    return () => clearTimeout(drawn);
  }, [handleToggleLoadEnd, myLocationHexId, picture, message, isNear, pictureLoads]);

  return (
    <>
      {isNear && isCellKnown && (
        <MapMarker
          coordinate={{
            ...myLocation,
            latitude: myLocation.latitude + messageShift(zoomRadius),
          }}
          anchor={{ x: 0.5, y: 1.05 }}
          label={message ? `내 메시지: ${message}` : '동네 꿀팁 공유하기'}
          tracksViewChanges={!isLoaded}
          onPress={onPressMessageBox}
        >
          <View style={styles.message}>
            <Typography
              variant="subButtonSb"
              color={message ? 'black' : 'black-op-20'}
              align="center"
              lineHeight={18}
              style={styles.text}
            >
              {message || '나만의 동네 꿀팁을\n공유해주세요'}
            </Typography>
            <Icon name="MessageArrow" size={TAIL} color={MirvoColor.White} style={styles.tail} />
          </View>
        </MapMarker>
      )}
      <MapMarker
        coordinate={myLocation}
        label={isNear && !message ? '내 상태 메시지 쓰기' : '내 위치로 이동'}
        tracksViewChanges={!isLoaded}
        onPress={isNear && !message ? onPressMessageBox : onPress}
      >
        <ProfileAvatar
          uri={picture}
          size={isNear ? NEAR : FAR}
          borderWidth={2}
          onLoadEnd={() => setPictureLoads((count) => count + 1)}
        />
        {isNear && isCellKnown && !message && (
          <View style={styles.badge}>
            <Icon name="PlusSolid" size={12} />
          </View>
        )}
      </MapMarker>
    </>
  );
}

const TAIL = 12;

const styles = StyleSheet.create({
  message: { alignItems: 'center', paddingBottom: TAIL },
  text: {
    maxWidth: 150,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: MirvoColor.White,
  },
  tail: { position: 'absolute', bottom: 1.1 },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: MirvoColor.White,
  },
});
