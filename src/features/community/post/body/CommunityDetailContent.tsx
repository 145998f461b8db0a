import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { CommunityPostImage } from '@/core/api/records/community';
import { CommunityRegionRow } from '@/features/community/parts/CommunityRegionRow';
import { Text } from '@/ui/components/Text';

import { CommunityDetailImages } from './CommunityDetailImages';

type CommunityDetailContentProps = {
  title: string;
  content: string;
  images: readonly CommunityPostImage[];
  regionName: string | null;
  containerStyle?: StyleProp<ViewStyle>;
};

/** What the author has written and shows. */
export function CommunityDetailContent({
  title,
  content,
  images,
  regionName,
  containerStyle,
}: CommunityDetailContentProps) {
  const hasImages = images.length > 0;
  return (
    <View style={containerStyle}>
      <View style={[styles.texts, hasImages && styles.aboveImages]}>
        {regionName ? (
          <CommunityRegionRow regionName={regionName} size={14} weight="semibold" />
        ) : null}
        <Text size={22} lineHeight={30} weight="semibold">
          {title}
        </Text>
        <View style={!hasImages && styles.alone}>
          <Text>{content}</Text>
        </View>
      </View>
      <CommunityDetailImages images={images} containerStyle={styles.images} />
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 8, paddingHorizontal: 16, paddingBottom: 40 },
  aboveImages: { paddingBottom: 20 },
  alone: { minHeight: 110 },
  images: { paddingBottom: 40 },
});
