import { StyleSheet } from 'react-native';

import type { CommunityAuthor } from '@/core/api/records/community';
import { CommunityUserInfo } from '@/features/community/parts/CommunityUserInfo';

/** Whom a friend request goes to, as the community knows them. */
export const FriendRequestHeader = ({ gender, nickname, personalityTag }: CommunityAuthor) => (
  <CommunityUserInfo
    gender={gender}
    nickname={nickname}
    personalityTypeTag={personalityTag}
    defaultLayout={false}
    containerStyle={styles.column}
  >
    <CommunityUserInfo.Avatar size={44} />
    <CommunityUserInfo.Nickname size={16} lineHeight={22} weight="semibold" color="black" />
    <CommunityUserInfo.PersonalityChip />
  </CommunityUserInfo>
);

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: 4 } });
