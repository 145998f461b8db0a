import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { Fragment } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';

import { isolate } from '@/core/i18n';
import { useCountry } from '@/core/market';
import { USER_PROFILE_IMAGE_ASPECT_RATIO } from '@/people/cards/personCardSizes';
import { ProfileCardStatusChip } from '@/people/cards/ProfileCardStatusChip';
import { ProfileCardTimerChip } from '@/people/cards/ProfileCardTimerChip';
import { useUserConnectingInformation } from '@/people/cards/useUserConnectingInformation';
import { Dot } from '@/ui/components/Dot';
import { TouchableOrView } from '@/ui/components/TouchableOrView';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';
import { photoText } from '@/ui/tokens/photoText';

import type { ProfileCardDetail } from '../detail/createProfileCardDetail';
import { ProfileCardSpeechBubble } from './ProfileCardSpeechBubble';
import { selectPlaceItems } from './selectPlaceItems';

const SPARK_SHADE = ['rgba(93, 46, 183, 0)', MirvoColor.MirvoDeepPurple] as const;
const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.2)'] as const;

type ProfileCardHeroProps = {
  detail: ProfileCardDetail;
  isMyProfile: boolean;
  isImageVerification: boolean;
  /** Metres. */
  distanceOverride?: number | string;
  addressOverride?: string;
  receivedCreatedAt?: string;
  imageStretchStyle: StyleProp<AnimatedStyle<ViewStyle>>;
  captionStyle: StyleProp<AnimatedStyle<ViewStyle>>;
  onPressLivenessBadge?: () => void;
};

function StatusChip({ detail }: { detail: ProfileCardDetail }) {
  const { t } = useTranslation();
  const { isConnecting, isConnectedADayAgo } = useUserConnectingInformation({
    relation: detail.relation?.relation,
    lastActivityAt: detail.lastActivityAt,
    connectingLteStandardSeconds: detail.tagStandards?.connecting?.lteStandardSeconds,
  });
  if (!isConnecting && !isConnectedADayAgo) return null;
  return (
    <ProfileCardStatusChip circleColor={MirvoColor.NotiGreen}>
      {isConnecting ? t('접속 중.t') : t('오늘 접속.t')}
    </ProfileCardStatusChip>
  );
}

/** The person at first sight: their photo, and on it who and where they are. */
export function ProfileCardHero({
  detail,
  isMyProfile,
  isImageVerification,
  distanceOverride,
  addressOverride,
  receivedCreatedAt,
  imageStretchStyle,
  captionStyle,
  onPressLivenessBadge,
}: ProfileCardHeroProps) {
  const { country } = useCountry();
  const { nickname, age, firstImage, relation, receivedSpecialLike, isReceiveSpecialLike } = detail;
  const title = [isolate(nickname ?? ''), age].filter(Boolean).join(', ');
  const places = selectPlaceItems(country, {
    detail,
    isMyProfile,
    distanceOverride,
    addressOverride,
  });
  const hasStatus = !isMyProfile && relation?.relation !== 'connection';
  return (
    <>
      <View>
        <Animated.View style={[styles.photo, imageStretchStyle]}>
          {firstImage ? (
            <Image
              aria-hidden
              source={firstImage}
              contentFit="contain"
              priority="high"
              style={StyleSheet.absoluteFill}
            />
          ) : null}
        </Animated.View>
        <Animated.View style={[styles.caption, captionStyle]}>
          <LinearGradient
            colors={isReceiveSpecialLike ? SPARK_SHADE : SHADE}
            locations={isReceiveSpecialLike ? [0, 1] : [0, 0.5]}
            style={[StyleSheet.absoluteFill, styles.shade]}
          />
          <View style={styles.chips}>
            {hasStatus && <StatusChip detail={detail} />}
            {receivedCreatedAt ? <ProfileCardTimerChip createdAt={receivedCreatedAt} /> : null}
          </View>
          <TouchableOrView label={title} onPress={onPressLivenessBadge} style={styles.title}>
            <Typography
              variant="titleB"
              color="white"
              role="heading"
              style={[photoText, styles.titleText]}
            >
              {title}
            </Typography>
            {isImageVerification && <Icon name="VerifiedCheckBadge" size={24} />}
          </TouchableOrView>
          <View style={styles.places}>
            {places.map((place, index) => (
              <Fragment key={place}>
                {index > 0 && <Dot />}
                <Typography
                  variant="body2Sb"
                  color="white"
                  numberOfLines={1}
                  style={[photoText, styles.titleText]}
                >
                  {place}
                </Typography>
              </Fragment>
            ))}
          </View>
        </Animated.View>
      </View>
      {isReceiveSpecialLike && receivedSpecialLike?.message ? (
        <ProfileCardSpeechBubble>{receivedSpecialLike.message}</ProfileCardSpeechBubble>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  photo: {
    width: '100%',
    aspectRatio: USER_PROFILE_IMAGE_ASPECT_RATIO,
    backgroundColor: MirvoColor.White,
  },
  caption: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: 4,
    paddingTop: 32,
    paddingHorizontal: 16,
    paddingBottom: 16,
    pointerEvents: 'box-none',
  },
  shade: { pointerEvents: 'none' },
  chips: { flexDirection: 'row', gap: 4, marginBottom: 4 },
  title: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
  titleText: { flexShrink: 1 },
  places: { flexDirection: 'row', alignItems: 'center' },
});
