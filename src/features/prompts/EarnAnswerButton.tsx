import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';

type EarnAnswerButtonProps = {
  /** An earlier answer has to be earned first. */
  disabled: boolean;
  pressedOpacity: number;
  style: StyleProp<ViewStyle>;
  onPress?: () => void;
};

/** Stands where another person's answer will be, once the user has given one of their own. */
export function EarnAnswerButton({
  disabled,
  pressedOpacity,
  style,
  onPress,
}: EarnAnswerButtonProps) {
  const { t } = useTranslation();
  const text = disabled ? t('앞 문답부터 추가해주세요.t') : t('문답 추가하고 결과 보기.t');
  return (
    <Touchable
      label={text}
      disabled={disabled}
      hitSlop={4}
      onPress={onPress}
      style={({ pressed }) => [styles.button, style, pressed && { opacity: pressedOpacity }]}
    >
      <Typography variant="buttonSb" color={disabled ? 'black-op-20' : 'black'} numberOfLines={1}>
        {text}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 36,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
});
