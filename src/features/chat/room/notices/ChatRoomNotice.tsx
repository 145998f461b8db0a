import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { MirvoButton } from '@/ui/components/MirvoButton';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

type ChatRoomNoticeProps = {
  title: string;
  description?: string;
  primaryButtonText: string;
  onPressPrimaryButton: () => void;
  secondaryButtonText?: string;
  onPressSecondaryButton?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Tells what has become of a chat, and what can be done about it. */
export function ChatRoomNotice({
  title,
  description,
  primaryButtonText,
  onPressPrimaryButton,
  secondaryButtonText,
  onPressSecondaryButton,
  containerStyle,
}: ChatRoomNoticeProps) {
  const hasSecondary = Boolean(secondaryButtonText && onPressSecondaryButton);
  return (
    <View style={[styles.box, { paddingBottom: hasSecondary ? 8 : 16 }, containerStyle]}>
      <Typography variant="subtitleSb" align="center">
        {title}
      </Typography>
      {description ? (
        <Typography
          variant="body3M"
          color={MirvoColor.BlackOp40}
          align="center"
          style={styles.description}
        >
          {description}
        </Typography>
      ) : null}
      <MirvoButton style={styles.primary} onPress={onPressPrimaryButton}>
        {primaryButtonText}
      </MirvoButton>
      {secondaryButtonText && onPressSecondaryButton ? (
        <MirvoButton
          type="text"
          size="large"
          textStyle={{ color: MirvoColor.BlackOp60 }}
          onPress={onPressSecondaryButton}
        >
          {secondaryButtonText}
        </MirvoButton>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginTop: 20,
    paddingTop: 20,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: MirvoColor.Gray200,
  },
  description: { marginTop: 12 },
  primary: { marginTop: 20 },
});
