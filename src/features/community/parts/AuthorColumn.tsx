import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import type { CommunityAuthor } from '@/core/api/records/community';

import { CommunityUserInfo } from './CommunityUserInfo';

type AuthorColumnProps = CommunityAuthor & { containerStyle?: StyleProp<ViewStyle> };

/** Somebody on the board at the head of a sheet about them. */
export const AuthorColumn = ({
  gender,
  nickname,
  personalityTag,
  containerStyle,
}: AuthorColumnProps) => (
  <CommunityUserInfo
    gender={gender}
    nickname={nickname}
    personalityTypeTag={personalityTag}
    defaultLayout={false}
    containerStyle={[styles.column, containerStyle]}
  >
    <CommunityUserInfo.Avatar size={44} />
    <CommunityUserInfo.Nickname size={16} lineHeight={22} weight="semibold" color="black" />
    <CommunityUserInfo.PersonalityChip />
  </CommunityUserInfo>
);

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: 4 } });
