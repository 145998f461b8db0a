import { Text, type TextProps } from '@/ui/components/Text';

type CommunityMainItemTitleProps = Omit<TextProps, 'children'> & { children: string };

/** A post's title in a list. */
export const CommunityMainItemTitle = (props: CommunityMainItemTitleProps) => (
  <Text size={16} weight="semibold" numberOfLines={1} {...props} />
);
