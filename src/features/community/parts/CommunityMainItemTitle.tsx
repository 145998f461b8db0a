import { Text, type TextProps } from '@/ui/components/Text';

/** A post's title in a list. */
export const CommunityMainItemTitle = (props: TextProps) => (
  <Text size={16} weight="semibold" numberOfLines={1} {...props} />
);
