import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { TagItem, type Tag, type TagType } from './TagItem';

type TagGroupProps<Item extends Tag> = {
  tags: readonly Item[];
  tagType?: TagType;
  onPress: (tag: Item) => void;
  style?: StyleProp<ViewStyle>;
};

/** Chips side by side, on as many lines as they need. */
export const TagGroup = <Item extends Tag>({
  tags,
  tagType,
  onPress,
  style,
}: TagGroupProps<Item>) => (
  <View style={[style, styles.group]}>
    {tags.map((tag) => (
      <TagItem key={tag.key} item={tag} type={tagType} onPress={onPress} />
    ))}
  </View>
);

const styles = StyleSheet.create({ group: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
