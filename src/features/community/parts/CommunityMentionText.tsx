import { Text, type TextProps } from '@/ui/components/Text';
import type { ColorInput } from '@/ui/tokens/colorToken';

import { parseMentionPrefix } from './formatMention';

type CommunityMentionTextProps = Omit<TextProps, 'children'> & {
  content: string;
  mentionColor?: ColorInput;
  /** Stands in place of a name that the reader doesn't want to see. */
  maskedMentionLabel?: string;
};

/** A comment whose leading "@name " stands out. */
export function CommunityMentionText({
  content,
  mentionColor = 'mirvo-purple',
  maskedMentionLabel,
  ...textProps
}: CommunityMentionTextProps) {
  const { prefix, rest } = parseMentionPrefix(content);
  if (!prefix) return <Text {...textProps}>{content}</Text>;
  const { size, lineHeight, weight } = textProps;
  return (
    <Text {...textProps}>
      <Text
        size={size}
        lineHeight={lineHeight}
        weight={weight}
        color={maskedMentionLabel ? 'black-op-40' : mentionColor}
      >
        {maskedMentionLabel ? `@${maskedMentionLabel} ` : prefix}
      </Text>
      {rest}
    </Text>
  );
}
