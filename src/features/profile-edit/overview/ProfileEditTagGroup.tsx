import { StyleSheet } from 'react-native';

import { TagGroup } from '@/ui/components/TagGroup';

type ProfileEditTagGroupProps = {
  tags: readonly { key: string; title: string }[];
  /** Any of the tags leads to their editor. */
  onPress: () => void;
};

export const ProfileEditTagGroup = ({ tags, onPress }: ProfileEditTagGroupProps) =>
  tags.length > 0 && (
    <TagGroup
      tagType="outline"
      tags={tags.map(({ key, title }) => ({ key, text: title, isSelected: true }))}
      onPress={onPress}
      style={styles.group}
    />
  );

const styles = StyleSheet.create({ group: { paddingVertical: 8, paddingHorizontal: 16 } });
