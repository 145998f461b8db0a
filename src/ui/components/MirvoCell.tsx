import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';
import type { TextVariant } from '@/ui/tokens/textStyles';

import { Touchable } from './Touchable';
import { Typography } from './Typography';

export type MirvoCellProps = {
  title: string;
  caption?: string;
  /** What the row's right end shows, for screen readers. */
  value?: string;
  titleVariant?: TextVariant;
  captionVariant?: TextVariant;
  /** Stands right after the title. */
  LeftComponent?: ReactNode;
  /** Stands at the row's right end. */
  RightComponet?: ReactNode;
  isShowDot?: boolean;
  onPress?: () => void;
  onTitlePress?: () => void;
  style?: StyleProp<ViewStyle>;
};

const fadeWhilePressed = ({ pressed }: { pressed: boolean }) => pressed && styles.pressed;

function Title({
  title,
  titleVariant = 'bigBody2Sb',
  isShowDot,
  onTitlePress,
}: Pick<MirvoCellProps, 'title' | 'titleVariant' | 'isShowDot' | 'onTitlePress'>) {
  const text = (
    <Typography variant={titleVariant} style={onTitlePress && styles.underlined}>
      {title}
    </Typography>
  );
  return (
    <View style={styles.title}>
      {onTitlePress ? (
        <Touchable label={title} onPress={onTitlePress} style={fadeWhilePressed}>
          {text}
        </Touchable>
      ) : (
        text
      )}
      {isShowDot && <View style={styles.dot} />}
    </View>
  );
}

/** The row of which settings, account and profile screens are made. */
export function MirvoCell({
  caption,
  value,
  captionVariant = 'caption1M',
  LeftComponent,
  RightComponet,
  onPress,
  style,
  ...titleProps
}: MirvoCellProps) {
  const rowStyle = [styles.row, caption ? styles.tall : styles.low, style];
  const content = (
    <>
      <View style={styles.texts}>
        <View style={styles.titleLine}>
          <Title {...titleProps} />
          {LeftComponent}
        </View>
        {caption ? (
          <Typography variant={captionVariant} color="black-op-40">
            {caption}
          </Typography>
        ) : null}
      </View>
      {RightComponet}
    </>
  );

  if (!onPress) return <View style={rowStyle}>{content}</View>;
  return (
    <Touchable
      label={[titleProps.title, caption, value].filter(Boolean).join(', ')}
      onPress={onPress}
      style={({ pressed }) => [rowStyle, pressed && styles.pressed]}
    >
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  low: { paddingVertical: 10 },
  tall: { paddingVertical: 12 },
  pressed: { opacity: 0.6 },
  texts: { flex: 1, gap: 4 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flexShrink: 1 },
  underlined: { textDecorationLine: 'underline' },
  dot: {
    position: 'absolute',
    top: 2,
    right: -12,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: MirvoColor.NotiMagenta,
  },
});
