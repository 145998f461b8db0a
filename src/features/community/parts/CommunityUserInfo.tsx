import { createContext, useContext, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { Gender } from '@/core/api/records/common';
import { DevError } from '@/core/errors';
import { useCountry } from '@/core/market';
import { Chip } from '@/ui/components/Chip';
import { Text, type TextProps } from '@/ui/components/Text';
import { AngleDown16Icon } from '@/ui/icons';
import type { ColorInput } from '@/ui/tokens/colorToken';

import {
  getPersonalityInfo,
  splitPersonalityTag,
  type PersonalityInfo,
  type PersonalityTag,
} from '../core/identity/personalityTag';
import { CommunityAvatar, type CommunityAvatarProps } from './CommunityAvatar';

type GenderTheme = { chipColor: string; textColor: ColorInput };

const themes: Record<Gender, GenderTheme> = {
  M: { chipColor: 'rgba(58, 111, 255, 0.10)', textColor: '#84A8F5' },
  F: { chipColor: 'rgba(239, 77, 124, 0.10)', textColor: '#F38CAB' },
};

type AuthorLine = {
  gender: Gender;
  nickname?: string;
  isMine: boolean;
  theme: GenderTheme;
  personality: PersonalityTag & PersonalityInfo;
};

const AuthorLineContext = createContext<AuthorLine | undefined>(undefined);

function useCommunityUserInfoContext(): AuthorLine {
  const author = useContext(AuthorLineContext);
  if (!author) {
    throw new DevError('CommunityUserInfo sub-components must be used within CommunityUserInfo');
  }
  return author;
}

type CommunityUserInfoProps = {
  gender: Gender;
  nickname?: string;
  /** As records hold it; an empty text where a record has none. */
  personalityTypeTag: string;
  isMine?: boolean;
  /** False: `containerStyle` alone lays the members out. */
  defaultLayout?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Somebody on the board, who is known by a nickname, a test result and nothing else. */
function UserInfo({
  gender,
  nickname,
  personalityTypeTag,
  isMine = false,
  defaultLayout = true,
  containerStyle,
  children,
}: CommunityUserInfoProps) {
  const { country } = useCountry();
  const tag = splitPersonalityTag(personalityTypeTag);
  const personality = { ...tag, ...getPersonalityInfo({ ...tag, country }) };
  return (
    <AuthorLineContext value={{ gender, nickname, isMine, theme: themes[gender], personality }}>
      <View style={[defaultLayout && styles.row, containerStyle]}>{children}</View>
    </AuthorLineContext>
  );
}

type AvatarProps = Omit<CommunityAvatarProps, 'gender' | 'size' | 'isMine' | 'label' | 'onPress'> &
  Partial<Pick<CommunityAvatarProps, 'gender' | 'size' | 'isMine'>> &
  Pick<CommunityAvatarProps, 'label' | 'onPress'>;

function Avatar(props: AvatarProps) {
  const { gender, isMine, nickname = '' } = useCommunityUserInfoContext();
  return <CommunityAvatar size={20} gender={gender} isMine={isMine} label={nickname} {...props} />;
}

function Nickname(props: Omit<TextProps, 'children'>) {
  const { nickname } = useCommunityUserInfoContext();
  if (!nickname) return null;
  return (
    <Text weight="medium" size={13} lineHeight={18} color="black-op-60" {...props}>
      {nickname}
    </Text>
  );
}

type PersonalityChipProps = {
  iconSize?: number;
  isExpanded?: boolean;
  showChevron?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
};

function PersonalityChip({
  iconSize = 12,
  isExpanded = true,
  showChevron = false,
  containerStyle,
  onPress,
}: PersonalityChipProps) {
  const { personality, theme } = useCommunityUserInfoContext();
  return (
    <Chip
      label={personality.label}
      color={theme.textColor}
      leftIcon={personality.icon(iconSize)}
      rightIcon={
        showChevron && (
          <AngleDown16Icon width={12} height={12} style={isExpanded ? undefined : styles.turned} />
        )
      }
      containerStyle={[
        styles.chip,
        { backgroundColor: theme.chipColor },
        // Without a test result there is nothing to see, not even an empty chip.
        personality.label === '' && styles.bare,
        containerStyle,
      ]}
      onPress={onPress}
    />
  );
}

type HorizontalProps = Pick<
  CommunityUserInfoProps,
  'gender' | 'nickname' | 'personalityTypeTag' | 'isMine' | 'containerStyle'
> & {
  isShowAvatar?: boolean;
  personalityChipShowChevron?: boolean;
  personalityChipOnPress?: () => void;
};

/** The author in one line. */
const Horizontal = ({
  isShowAvatar = true,
  personalityChipShowChevron,
  personalityChipOnPress,
  ...author
}: HorizontalProps) => (
  <UserInfo {...author}>
    {isShowAvatar && <Avatar size={20} />}
    <Nickname numberOfLines={1} style={styles.shrinking} />
    <PersonalityChip showChevron={personalityChipShowChevron} onPress={personalityChipOnPress} />
  </UserInfo>
);

export const CommunityUserInfo = Object.assign(UserInfo, {
  Avatar,
  Nickname,
  PersonalityChip,
  Horizontal,
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrinking: { flexShrink: 1 },
  chip: { flexShrink: 0, gap: 2, height: 18, paddingHorizontal: 4, borderRadius: 4 },
  bare: { paddingHorizontal: 0 },
  turned: { transform: [{ rotate: '180deg' }] },
});
