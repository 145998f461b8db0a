import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useSession } from '@/core/session';
import { ProfileCardStatusChip } from '@/people/cards/ProfileCardStatusChip';
import { ProfileCardTimerChip } from '@/people/cards/ProfileCardTimerChip';
import { UserCard } from '@/people/cards/UserCard';
import { useUserConnectingInformation } from '@/people/cards/useUserConnectingInformation';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import type { StationItem } from '../../lists/stationItem';
import { StationSpeechBubble } from '../parts/StationSpeechBubble';

type StationProfileCardSwapItemProps = {
  item: StationItem;
  isInitial: boolean;
  isExiting: boolean;
  cardHeight: number;
  onExitComplete: (profileId: number) => void;
  onPress: (item: StationItem) => void;
  onPressAcceptLike: (item: StationItem) => void;
  onPressPass: (item: StationItem) => void;
};

type Action = 'pass' | 'accept';

const MOVE = { duration: 500 };
const EXIT_DELAY = 100;
const MARK = 120;

const shades = {
  like: ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.2)', 'rgba(0, 0, 0, 0.2)'],
  spark: ['rgba(93, 46, 183, 0)', MirvoColor.MirvoDeepPurple],
} as const;

/** A received like: it rises into its place, and leaves to the side of what was done with it. */
export function StationProfileCardSwapItem({
  item,
  isInitial,
  isExiting,
  cardHeight,
  onExitComplete,
  onPress,
  onPressAcceptLike,
  onPressPass,
}: StationProfileCardSwapItemProps) {
  const { width } = useWindowDimensions();
  const [lastAction, setLastAction] = useState<Action>();
  const entry = useSharedValue(isInitial ? 1 : 0);
  const offset = useSharedValue(0);

  useEffect(() => {
    if (!isInitial) entry.set(withTiming(1, MOVE));
  }, [entry, isInitial]);

  const leave = useEffectEvent(() => {
    const tellEnd = () => onExitComplete(item.profileId);
    const end = lastAction === 'accept' ? width : -width;
    offset.set(
      withDelay(
        EXIT_DELAY,
        withTiming(end, MOVE, () => scheduleOnRN(tellEnd)),
      ),
    );
  });
  useEffect(() => {
    if (isExiting) leave();
  }, [isExiting]);

  const movement = useAnimatedStyle(() => {
    const progress = entry.get();
    return {
      opacity: 0.5 + 0.5 * progress,
      transform: [
        { translateX: offset.get() },
        { translateY: cardHeight * 0.25 * (1 - progress) },
        { scale: 0.5 + 0.5 * progress },
      ],
    };
  });

  const remember = (action: Action, act: (item: StationItem) => void) => () => {
    setLastAction(action);
    act(item);
  };

  return (
    <Animated.View style={movement} aria-hidden={isExiting}>
      <UserCard.BgImageView
        label={item.nickname}
        uri={item.profileImageUrl}
        height={cardHeight}
        borderRadius={CORNER}
        containerStyle={styles.card}
        onPress={() => onPress(item)}
      >
        <UserCard.BottomGradientView
          colors={item.hasReceivedSpecialLike ? shades.spark : shades.like}
          innerStyle={styles.foot}
        >
          <Chips item={item} />
          <Facts item={item} />
          {item.hasReceivedSpecialLike && item.specialLikeMessage ? (
            <StationSpeechBubble message={item.specialLikeMessage} />
          ) : null}
          <View style={styles.buttons}>
            <UserCard.PassActionButton onPress={remember('pass', onPressPass)} />
            <UserCard.AcceptActionButton onPress={remember('accept', onPressAcceptLike)} />
          </View>
        </UserCard.BottomGradientView>
      </UserCard.BgImageView>
      {isExiting && (
        <View style={styles.cover}>
          {lastAction !== undefined && (
            <Icon
              name={lastAction === 'accept' ? 'AddFriend' : 'Pass'}
              size={MARK}
              color={lastAction === 'accept' ? MirvoColor.White : undefined}
              style={styles.mark}
            />
          )}
        </View>
      )}
    </Animated.View>
  );
}

function Chips({ item: { originData } }: { item: StationItem }) {
  const { t } = useTranslation();
  const { user, profile, relation, likes } = originData;
  const { isConnecting, isConnectedADayAgo } = useUserConnectingInformation({
    relation: relation?.relation,
    lastActivityAt: user.lastActivityAt,
    connectingLteStandardSeconds: profile.tagStandards?.connecting?.lteStandardSeconds,
  });
  const createdAt = likes?.[0]?.createdAt;
  return (
    <View style={styles.chips}>
      {(isConnecting || isConnectedADayAgo) && (
        <ProfileCardStatusChip circleColor={MirvoColor.NotiGreen}>
          {isConnecting ? t('접속 중.t') : t('오늘 접속.t')}
        </ProfileCardStatusChip>
      )}
      {createdAt !== undefined && <ProfileCardTimerChip createdAt={createdAt} />}
    </View>
  );
}

function Facts({ item: { originData } }: { item: StationItem }) {
  const { gender } = useSession();
  const { nickname, age, distance, verification, property } = originData.profile;
  const { job, geolocation, isLocationVisible, syncAnswers, mbti } = property;
  return (
    <>
      <UserCard.BasicInfoSection
        nickname={nickname}
        isNamedByButton
        age={age}
        verification={verification}
        textVariant="titleB"
      />
      {gender !== undefined && (
        <UserCard.SubInfoSection
          myGender={gender}
          distance={distance}
          job={job}
          geolocation={geolocation}
          isLocationVisible={isLocationVisible}
          textVariant="body2Sb"
        />
      )}
      <UserCard.SyncQuestionTagSection size="small" syncAnswers={syncAnswers} mbti={mbti} />
    </>
  );
}

const CORNER = 12;

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: MirvoColor.BlackOp05 },
  // The shade begins above the texts, so that they can be read on any photo.
  foot: { gap: 8, padding: 16, paddingTop: 48 },
  chips: { flexDirection: 'row', gap: 4, pointerEvents: 'none' },
  buttons: { flexDirection: 'row', gap: 16, pointerEvents: 'box-none' },
  // Takes the touches of a finger that taps twice.
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CORNER,
    backgroundColor: MirvoColor.BlackOp40,
  },
  mark: { opacity: 0.7 },
});
