import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import type { VerificationItem } from '@/core/api/records/person';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { photoText } from '@/ui/tokens/photoText';
import type { TextVariant } from '@/ui/tokens/textStyles';

import { useLivenessVerification } from './useLivenessVerification';

type UserCardBasicInfoSectionProps = {
  nickname?: string;
  /** The card's button says the name already. */
  isNamedByButton?: boolean;
  age?: number;
  verification?: readonly VerificationItem[];
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  textVariant?: TextVariant;
};

/** Who the person on the photo is. */
export function UserCardBasicInfoSection({
  nickname,
  isNamedByButton = false,
  age,
  verification,
  containerStyle,
  textStyle,
  textVariant = 'bigTitleB',
}: UserCardBasicInfoSectionProps) {
  const { isLivenessVerified } = useLivenessVerification({ verification });
  return (
    <View style={[styles.row, containerStyle]}>
      <Typography
        variant={textVariant}
        color="white"
        numberOfLines={1}
        aria-hidden={isNamedByButton}
        style={[photoText, styles.nickname, textStyle]}
      >
        {nickname}
      </Typography>
      {age ? (
        <Typography
          variant={textVariant}
          color="white"
          numberOfLines={1}
          style={[photoText, styles.age, textStyle]}
        >
          {nickname ? `, ${age}` : age}
        </Typography>
      ) : null}
      {isLivenessVerified && <Icon name="VerifiedCheckBadge" size={24} style={styles.badge} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%', pointerEvents: 'none' },
  nickname: { flexShrink: 1, maxWidth: '80%' },
  age: { flexShrink: 0 },
  badge: { marginLeft: 2 },
});
