import { Image } from 'expo-image';
import { memo } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useTranslation } from 'react-i18next';

import type { PickerAsset } from '@/core/photo';
import { Touchable } from '@/ui/components/Touchable';
import { MirvoColor } from '@/ui/tokens/colors';

import { SelectIndicator } from './SelectIndicator';

type PhotoProps = {
  item: PickerAsset;
  /** What a screen reader calls it: the how manieth photo of the library it is. */
  number: number;
  numColumns: number;
  /** Its place in the selection; −1 while it is not chosen. */
  index?: number;
  isMultiple?: boolean;
  onPress: (item: PickerAsset) => void;
};

export const getTileSize = (windowWidth: number, numColumns: number) =>
  (windowWidth - numColumns + 1) / numColumns;

function Photo({ item, number, numColumns, index = -1, isMultiple = true, onPress }: PhotoProps) {
  const { t } = useTranslation();
  const size = getTileSize(useWindowDimensions().width, numColumns);
  const isSelected = index >= 0;
  return (
    <Touchable
      role={isMultiple ? 'checkbox' : 'radio'}
      label={t('{{value}}번째 사진.t', { value: number })}
      aria-checked={isSelected}
      style={[styles.tile, { width: size, height: size }]}
      onPress={() => onPress(item)}
    >
      <Image aria-hidden source={item.uri} contentFit="cover" style={StyleSheet.absoluteFill} />
      {(isMultiple || isSelected) && <SelectIndicator value={index} />}
    </Touchable>
  );
}

/** A pick changes a few of some hundred tiles. */
export const MemoizedPhoto = memo(Photo);

const styles = StyleSheet.create({ tile: { backgroundColor: MirvoColor.Gray200 } });
