import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import { textFocus } from '@/platform/text-focus';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';
import type { ColorInput } from '@/ui/tokens/colorToken';

type ProfilePromptCardProps = PropsWithChildren<{
  question: string;
  questionColor?: ColorInput;
  /** What a screen reader says of the card: the question, unless the answer belongs to it. */
  label?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  onRemovePress?: () => void;
}>;

/** A question of the profile with its answer. */
export function ProfilePromptCard({
  question,
  questionColor = MirvoColor.BlackOp40,
  label = question,
  disabled = false,
  style,
  onPress,
  onRemovePress,
  children,
}: ProfilePromptCardProps) {
  const { t } = useTranslation();
  const content = (
    <>
      <Typography variant="body2Sb" color={questionColor} style={styles.question}>
        {question}
      </Typography>
      {children}
    </>
  );
  return (
    <View style={[styles.card, style]}>
      {onPress ? (
        <Touchable
          label={label}
          disabled={disabled}
          onPress={onPress}
          style={({ pressed }) => [styles.content, pressed && styles.pressed]}
        >
          {content}
        </Touchable>
      ) : (
        <View {...textFocus.besideField} style={styles.content}>
          {content}
        </View>
      )}
      {onRemovePress && (
        <Touchable
          label={t('답변 삭제.t')}
          hitSlop={10}
          onPress={onRemovePress}
          style={styles.remove}
        >
          <Icon name="CloseFilled" size={20} color={MirvoColor.BlackOp20} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 16, backgroundColor: MirvoColor.Gray200 },
  content: { gap: 8, padding: 16 },
  pressed: { opacity: 0.6 },
  question: { maxWidth: '92%' },
  remove: { position: 'absolute', top: 12, right: 12 },
});
