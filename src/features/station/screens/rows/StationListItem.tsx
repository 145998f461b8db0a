import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useLivenessVerification } from '@/people/cards/useLivenessVerification';
import { useUserConnectingInformation } from '@/people/cards/useUserConnectingInformation';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { ProfileAvatar } from '@/ui/components/ProfileAvatar';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import type { StationItem } from '../../lists/stationItem';
import { ConnectingDot } from '../parts/ConnectingDot';
import { StationSpeechBubble } from '../parts/StationSpeechBubble';
import { StationInfoTextGroup } from './StationInfoTextGroup';
import { STATION_ROW } from './stationRow';

type StationListItemProps = {
  item: StationItem;
  /** When a received like was made: shows how long it can be accepted. */
  createdAt?: string;
  primaryButtonLabel: string;
  isDisabledPrimaryButton?: boolean;
  secondaryButtonLabel: string;
  /** Follows the name. */
  additionalInfoIcon?: ReactNode;
  isShowConnectingTag?: boolean;
  isShowMutualHighRatingTag?: boolean;
  primaryButtonStyle?: StyleProp<ViewStyle>;
  onPress: () => void;
  onPressPrimaryButton: () => void;
  onPressSecondaryButton: () => void;
};

/** A person in any of the station's lists. */
export function StationListItem({
  item,
  createdAt,
  primaryButtonLabel,
  isDisabledPrimaryButton = false,
  secondaryButtonLabel,
  additionalInfoIcon,
  isShowConnectingTag = true,
  isShowMutualHighRatingTag = false,
  primaryButtonStyle,
  onPress,
  onPressPrimaryButton,
  onPressSecondaryButton,
}: StationListItemProps) {
  const [isRead, setIsRead] = useState(item.isRead);
  const { user, profile, relation } = item.originData;
  const { job, geolocation, syncAnswers, isLocationVisible } = profile.property;
  const { isLivenessVerified } = useLivenessVerification({ verification: profile.verification });
  const { isConnecting } = useUserConnectingInformation({
    relation: relation?.relation,
    lastActivityAt: user.lastActivityAt,
    connectingLteStandardSeconds: profile.tagStandards?.connecting?.lteStandardSeconds,
  });

  const thenRead = (act: () => void) => () => {
    act();
    setIsRead(true);
  };

  return (
    <View style={[styles.row, !isRead && styles.unread]}>
      <Touchable
        label={item.nickname}
        onPress={thenRead(onPress)}
        style={({ pressed }) => [StyleSheet.absoluteFill, pressed && styles.pressed]}
      />
      <View style={styles.person}>
        <View style={styles.untouchable}>
          <ProfileAvatar
            uri={item.profileImageUrl}
            size={STATION_ROW.PHOTO_SIZE}
            borderWidth={0.5}
            borderColor={MirvoColor.Gray300}
          />
          <View style={styles.mark}>
            {item.hasReceivedSpecialLike ? (
              <Icon name="SparkCircleBorder" size={26} />
            ) : (
              isShowConnectingTag && isConnecting && <ConnectingDot />
            )}
          </View>
        </View>
        <View style={styles.info}>
          <View style={[styles.name, styles.untouchable]}>
            {/* The row's button says the name already. */}
            <Typography aria-hidden variant="bigBody2Sb" numberOfLines={1} style={styles.nickname}>
              {item.nickname}
            </Typography>
            {item.age > 0 && (
              <Typography variant="bigBody2Sb" style={styles.age}>
                {`, ${item.age}`}
              </Typography>
            )}
            {isLivenessVerified && (
              <Icon name="VerifiedCheckBadge" size={16} style={styles.badge} />
            )}
            {additionalInfoIcon}
          </View>
          <View style={styles.untouchable}>
            <StationInfoTextGroup
              geolocation={geolocation}
              distance={profile.distance}
              job={job}
              createdAt={createdAt}
              syncAnswers={syncAnswers}
              isMutualHighRating={isShowMutualHighRatingTag}
              isLocationVisible={isLocationVisible}
            />
          </View>
          <View style={styles.buttons}>
            <MirvoButton
              size="small"
              disabled={isDisabledPrimaryButton}
              onPress={thenRead(onPressPrimaryButton)}
              style={[styles.primary, primaryButtonStyle]}
            >
              {primaryButtonLabel}
            </MirvoButton>
            <MirvoButton type="outlined" size="small" onPress={onPressSecondaryButton}>
              {secondaryButtonLabel}
            </MirvoButton>
          </View>
        </View>
      </View>
      {item.specialLikeMessage ? (
        <StationSpeechBubble message={item.specialLikeMessage} containerStyle={styles.message} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { padding: STATION_ROW.INSET, backgroundColor: MirvoColor.White },
  unread: { backgroundColor: MirvoColor.HighlightPurple },
  pressed: { backgroundColor: MirvoColor.BlackOp03 },
  untouchable: { pointerEvents: 'none' },
  person: { flexDirection: 'row', gap: STATION_ROW.INSET, pointerEvents: 'box-none' },
  mark: { position: 'absolute', right: 0, bottom: 0 },
  info: { flex: 1, pointerEvents: 'box-none' },
  name: { flexDirection: 'row', alignItems: 'center' },
  nickname: { flexShrink: 1 },
  age: { flexShrink: 0 },
  badge: { marginLeft: 4 },
  buttons: { flexDirection: 'row', gap: 8, marginTop: 8, pointerEvents: 'box-none' },
  primary: { minWidth: 116 },
  message: { marginTop: 12 },
});
