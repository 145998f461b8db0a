import { useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { QueryKey } from '@/core/api';
import type { Gender } from '@/core/api/records/common';
import { Typography } from '@/ui/components/Typography';
import { useWhenInFront } from '@/ui/hooks/useWhenInFront';
import { useBottomSheet } from '@/ui/sheets';

import { AuthorColumn } from '../parts/AuthorColumn';
import { useCommunityLikeOpenProfileMutation } from './communityMutations';
import { openCommunityProfile } from './openCommunityProfile';

/** Who sent a friend request in the community. */
type CommunityOpenProfileTarget = {
  likeId: number;
  nickname: string;
  gender: Gender;
  personalityTag?: string;
  profileImage?: string | null;
};

function Question({ target }: { target: CommunityOpenProfileTarget }) {
  const { t } = useTranslation();
  const { gender, nickname, personalityTag = '' } = target;
  return (
    <View style={styles.question}>
      <AuthorColumn gender={gender} nickname={nickname} personalityTag={personalityTag} />
      <Typography variant="bigTitleB" align="center" role="heading">
        {t('상대 프로필을 열면\n내 프로필을 상대도 볼 수 있어요.t')}
      </Typography>
    </View>
  );
}

/** Asks before a sender's profile is opened: the sender then sees the user's own as well. */
export function useCommunityOpenProfile() {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const { open } = useBottomSheet();
  const { mutateAsync: openLike } = useCommunityLikeOpenProfileMutation();
  const whenInFront = useWhenInFront();
  const isOpening = useRef(false);

  const openProfile = async ({ likeId, nickname, profileImage }: CommunityOpenProfileTarget) => {
    if (isOpening.current) return;
    isOpening.current = true;
    try {
      const { profileId } = await openLike({ likeId });
      void queryClient.invalidateQueries({ queryKey: QueryKey.CommunityReceivedLikes });
      void queryClient.invalidateQueries({ queryKey: QueryKey.CommunityActivity });
      whenInFront(() => openCommunityProfile(profileId, nickname, profileImage));
    } catch {
      // The request stays in its list, to be opened again.
    } finally {
      isOpening.current = false;
    }
  };

  const openProfileBottomSheet = (target: CommunityOpenProfileTarget) =>
    open({
      Body2Component: <Question target={target} />,
      primaryButton: {
        label: t('프로필 열기.t'),
        onPress: async () => {
          await openProfile(target);
          return true;
        },
      },
      secondaryButton: { label: t('취소.t'), onPress: () => true },
    });

  return { openProfileBottomSheet };
}

const styles = StyleSheet.create({
  question: { gap: 20, paddingHorizontal: 16, paddingTop: 8 },
});
