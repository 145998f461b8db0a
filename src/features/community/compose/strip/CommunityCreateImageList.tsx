import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import type { PhotoUpload } from '../media/photoUpload';
import { CommunityCreateImageItem } from './CommunityCreateImageItem';
import { DraggableItem } from './DraggableItem';
import { getRowWidth, HORIZONTAL_PADDING, ITEM_WIDTH, moveItem } from './stripGeometry';
import { useStripDrag } from './useStripDrag';

type CommunityCreateImageListProps = {
  assets: readonly PhotoUpload[];
  containerStyle?: StyleProp<ViewStyle>;
  onRemove: (id: string) => void;
  onRetry: (id: string) => void;
  onReorder: (assets: PhotoUpload[]) => void;
};

function ImageStrip({
  assets,
  containerStyle,
  onRemove,
  onRetry,
  onReorder,
}: CommunityCreateImageListProps) {
  const { strip, measureStrip, ...drag } = useStripDrag(assets.map(({ id }) => id));
  return (
    <Animated.ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={containerStyle}
      contentContainerStyle={styles.content}
      onLayout={({ nativeEvent }) => measureStrip(nativeEvent.layout.width)}
    >
      <View style={{ width: getRowWidth(assets.length), height: ITEM_WIDTH }}>
        {assets.map((asset, index) => (
          <DraggableItem
            key={asset.id}
            id={asset.id}
            index={index}
            totalItems={assets.length}
            drag={drag}
            onDragEnd={(from, to) => {
              if (from !== to) onReorder(moveItem(assets, from, to));
            }}
          >
            <CommunityCreateImageItem
              asset={asset}
              size={ITEM_WIDTH}
              onRemove={onRemove}
              onRetry={onRetry}
            />
          </DraggableItem>
        ))}
      </View>
    </Animated.ScrollView>
  );
}

/** The post's photos in their order, which the user changes by dragging them. */
export const CommunityCreateImageList = (props: CommunityCreateImageListProps) =>
  props.assets.length > 0 ? <ImageStrip {...props} /> : null;

const styles = StyleSheet.create({
  content: { paddingHorizontal: HORIZONTAL_PADDING, paddingVertical: 8 },
});
