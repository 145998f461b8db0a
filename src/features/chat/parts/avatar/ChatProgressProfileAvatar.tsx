import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { USER_PROFILE_CARD_FUNNEL } from '@/core/profile/userProfileCardFunnel';
import { useSession } from '@/core/session';
import { openProfileCard } from '@/people/profile-card/openProfileCard';
import { ProfileAvatar } from '@/ui/components/ProfileAvatar';
import { Touchable } from '@/ui/components/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { useChatProfiles } from '../../cache/useChatProfiles';
import type { ChatChannel } from '../../service/ChatChannel';
import { useLiveValue } from '../useLiveValue';
import { chooseAvatarLook, RING_DAYS } from './chooseAvatarLook';
import { ProgressProfileAvatar } from './ProgressProfileAvatar';

type ChatProgressProfileAvatarProps = {
  channel: ChatChannel;
  size: number;
  borderWidth: number;
  /** Frames the photo for men, so that it is as large as with the ring. */
  isCoverMode?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A chat partner; opens their profile. For men a ring counts the last days until the connection ends. */
export function ChatProgressProfileAvatar({
  channel,
  size,
  borderWidth,
  isCoverMode = false,
  containerStyle,
}: ChatProgressProfileAvatarProps) {
  const { t } = useTranslation();
  const isMan = useSession().gender === 'M';
  const { findProfileById } = useChatProfiles();
  const { nickname = '', profileId = 0 } = channel.partner;
  const look = useLiveValue(() => chooseAvatarLook(channel, isMan), 1000);
  const photo = look === 'gone' ? undefined : findProfileById(profileId)?.images[0]?.path;
  const isFramed = isCoverMode && isMan;
  const outerSize = size + 2 * borderWidth;

  return (
    <Touchable
      label={`${nickname}, ${t('프로필 보기.t')}`}
      disabled={look === 'gone'}
      onPress={() =>
        openProfileCard({
          profile: { id: profileId },
          from: USER_PROFILE_CARD_FUNNEL.CHAT_ROOM_CHAT_LIST,
        })
      }
      style={containerStyle}
    >
      {look === 'ring' && photo ? (
        <ProgressProfileAvatar
          uri={photo}
          expirationDate={channel.data?.expirationDate}
          size={size}
          borderWidth={borderWidth}
          duration={RING_DAYS}
          // Among photos without a frame, those with a ring stand in line with them.
          containerStyle={!isFramed && { margin: -borderWidth }}
        />
      ) : (
        <ProfileAvatar
          uri={photo}
          size={isFramed ? outerSize : size}
          borderWidth={isFramed ? borderWidth : 0}
          borderColor={MirvoColor.Gray200}
        />
      )}
      {channel.likeCategory === 'special_like' && (
        <View
          style={[
            styles.mark,
            {
              width: 0.3 * outerSize,
              height: 0.3 * outerSize,
              borderRadius: 0.15 * outerSize,
              borderWidth: borderWidth / 2,
            },
          ]}
        >
          <Icon name="SparkFilled" size={0.14 * outerSize} color={MirvoColor.White} />
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: MirvoColor.White,
    backgroundColor: MirvoColor.MirvoPurple,
  },
});
