import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Sortable from 'react-native-sortables';
import { useTranslation } from 'react-i18next';

import type { PickerAsset, SetPickerAssets } from '@/core/photo';
import { haptic } from '@/ui/haptics';

import { applyCrop } from './applyCrop';
import { buildSelectedAssetList, type SelectedAssetSlot } from './buildSelectedAssetList';
import { PhotoSlot } from './PhotoSlot';
import { getInfoTooltipPlace, getSlotGeometry, INFO_TOOLTIP_WIDTH, SLOT_GAP } from './slotGeometry';
import { PhotosTooltip } from './PhotosTooltip';
import { useDragTooltip } from './useDragTooltip';
import { useGridReady } from './useGridReady';
import { useOpenCropper } from './useOpenCropper';

type GallerySelectedAssetListProps = {
  assets: PickerAsset[];
  disabledDragAll?: boolean;
  /** Photos can be cropped, and the first place is marked as required. */
  editable?: boolean;
  preventDeleteFirstImage?: boolean;
  onDeleteAsset?: (asset: PickerAsset) => void;
  /** A drag gives the whole new list, a crop a change to the present one. */
  onChangeOrder?: SetPickerAssets;
  onItemPress?: (slot: SelectedAssetSlot) => void;
};

/** A photo keeps its card when it moves, so that the picture need not be loaded anew. */
const cardKey = ({ asset, key }: SelectedAssetSlot) => asset?.filename ?? key;

function getHandleMode({ disabledReSorted, disabledDrag }: SelectedAssetSlot) {
  if (disabledReSorted) return 'fixed-order';
  return disabledDrag ? 'non-draggable' : 'draggable';
}

/** The photos chosen for a profile, in the order in which others will see them. */
export function GallerySelectedAssetList({
  assets,
  disabledDragAll = false,
  editable = true,
  preventDeleteFirstImage = false,
  onDeleteAsset,
  onChangeOrder,
  onItemPress,
}: GallerySelectedAssetListProps) {
  const { t } = useTranslation();
  const geometry = getSlotGeometry(useWindowDimensions());
  const { slotWidth, slotHeight, blockWidth, blockHeight } = geometry;
  const isReady = useGridReady();
  const openCropper = useOpenCropper();
  const dragTooltip = useDragTooltip(assets.length);
  const [info, setInfo] = useState({ isVisible: false, slot: 0 });
  const hideInfo = () => setInfo((last) => ({ ...last, isVisible: false }));
  const { position: infoArrow, ...infoPlace } = getInfoTooltipPlace(info.slot, geometry);

  const slots = buildSelectedAssetList(assets, disabledDragAll);
  const drawSlot = ({ item: slot, index }: { item: SelectedAssetSlot; index: number }) => (
    <Sortable.Handle mode={getHandleMode(slot)}>
      <View
        style={{ width: slotWidth, height: slotHeight }}
        onStartShouldSetResponder={() => true}
        onResponderRelease={() => {
          onItemPress?.(slot);
          hideInfo();
        }}
      >
        <PhotoSlot
          asset={slot.asset}
          required={editable && index === 0}
          editable={editable}
          deletable={!(preventDeleteFirstImage && index === 0)}
          showWarning={slot.asset?.isWarning}
          showRejected={slot.asset?.isRejected}
          onDelete={onDeleteAsset}
          openCropper={openCropper}
          onUpdate={(image) => onChangeOrder?.((current) => applyCrop(current, index, image))}
          onPressTooltip={() => setInfo({ isVisible: true, slot: index })}
        />
      </View>
    </Sortable.Handle>
  );

  return (
    <View style={[styles.block, { width: blockWidth, height: blockHeight }]}>
      {isReady && (
        <Sortable.Grid
          columns={3}
          rowGap={SLOT_GAP}
          columnGap={SLOT_GAP}
          data={slots}
          keyExtractor={cardKey}
          renderItem={drawSlot}
          customHandle
          onDragStart={() => haptic('impactMedium')}
          activeItemScale={1.05}
          inactiveItemOpacity={1}
          onDragEnd={({ data }) => onChangeOrder?.(data.flatMap(({ asset }) => asset ?? []))}
        />
      )}
      <PhotosTooltip
        comment={t('드래그해 위치를 변경할 수 있어요.t')}
        visible={dragTooltip.isVisible}
        onPress={dragTooltip.hide}
      />
      <PhotosTooltip
        comment={t('새로운 사진은 운영팀의 승인 후 적용됩니다.t')}
        visible={info.isVisible}
        position={infoArrow}
        align="center"
        style={[styles.info, infoPlace]}
        onPress={hideInfo}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignSelf: 'center', justifyContent: 'center' },
  info: { width: INFO_TOOLTIP_WIDTH, alignSelf: 'flex-start' },
});
