import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { CardActionButton } from './CardActionButton';
import { FULL_USER_CARD_ACTION_BUTTON, type CardButtonType } from './personCardSizes';

const { HEIGHT, ICON_SIZE, TYPE_STYLES } = FULL_USER_CARD_ACTION_BUTTON;

const ButtonText = ({ children }: { children: string }) => (
  <Typography variant="bigBody2Sb" color="white" numberOfLines={1} style={styles.label}>
    {children}
  </Typography>
);

const AddFriendIcon = () => <Icon name="AddFriend" size={ICON_SIZE} color={MirvoColor.White} />;

type ActionProps = { onPress?: () => void; containerStyle?: StyleProp<ViewStyle> };
type ShapedActionProps = ActionProps & { type?: CardButtonType };

/** Lets the person go by. */
export function UserCardPassActionButton({ onPress, containerStyle }: ActionProps) {
  const { t } = useTranslation();
  return (
    <CardActionButton label={t('넘기기.t')} onPress={onPress} style={[styles.pass, containerStyle]}>
      <Icon name="Pass" size={ICON_SIZE} />
    </CardActionButton>
  );
}

export function UserCardAcceptActionButton({ onPress, containerStyle }: ActionProps) {
  const { t } = useTranslation();
  const label = t('수락하기.t');
  return (
    <CardActionButton
      label={label}
      onPress={onPress}
      style={[TYPE_STYLES.default, styles.primary, containerStyle]}
    >
      <AddFriendIcon />
      <ButtonText>{label}</ButtonText>
    </CardActionButton>
  );
}

export function UserCardLikeActionButton({
  type = 'default',
  onPress,
  containerStyle,
}: ShapedActionProps) {
  const { t } = useTranslation();
  const label = t('친구 신청.t');
  return (
    <CardActionButton
      label={label}
      onPress={onPress}
      style={[TYPE_STYLES[type], styles.primary, containerStyle]}
    >
      <AddFriendIcon />
      <ButtonText>{label}</ButtonText>
    </CardActionButton>
  );
}

/** Sends a like that stands out. A disabled one still takes the touch, which else would open the card. */
export function UserCardSparkActionButton({
  type = 'default',
  disabled = false,
  onPress,
  containerStyle,
}: ShapedActionProps & { disabled?: boolean }) {
  const { t } = useTranslation();
  const label = disabled ? t('스파크 보냄.t') : t('스파크.t');
  return (
    <CardActionButton
      label={label}
      aria-disabled={disabled}
      onPress={disabled ? undefined : onPress}
      style={[
        TYPE_STYLES[type],
        styles.primary,
        disabled && { backgroundColor: MirvoColor.Gray400 },
        containerStyle,
      ]}
    >
      {type === 'right' ? (
        <>
          <View style={styles.divider} />
          <Icon name="SparkFilled" size={ICON_SIZE} color={MirvoColor.White} />
        </>
      ) : (
        <ButtonText>{label}</ButtonText>
      )}
    </CardActionButton>
  );
}

const styles = StyleSheet.create({
  primary: { backgroundColor: MirvoColor.MirvoPurple },
  pass: { width: HEIGHT, borderRadius: HEIGHT / 2, backgroundColor: MirvoColor.BlackOp40 },
  label: { flexShrink: 1 },
  divider: {
    position: 'absolute',
    left: 0,
    width: 1.5,
    height: '100%',
    backgroundColor: MirvoColor.BlackOp20,
  },
});
