import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { ReactElement, Ref } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Typography } from '@/ui/components/Typography';

import { SheetView, type SheetViewHandle } from './SheetView';

export type SimpleBottomSheetOption = {
  title?: string;
  ContentComponent: ReactElement;
  /** Heights as in "60%". Without them the sheet is as high as its content. */
  snapPoints?: string[];
  /** Default: true. */
  enablePanDownToClose?: boolean;
  onClose?: () => void;
};

type SimpleSheetProps = {
  ref: Ref<SheetViewHandle>;
  option: SimpleBottomSheetOption;
  onPressBackdrop: () => void;
  onClosed: () => void;
};

/** One piece of content under a title. */
export function SimpleSheet({ ref, option, onPressBackdrop, onClosed }: SimpleSheetProps) {
  const { title, ContentComponent, snapPoints, enablePanDownToClose = true } = option;
  const { bottom } = useSafeAreaInsets();
  const content = (
    <>
      {title !== undefined && (
        <Typography variant="titleB" role="heading" style={styles.title}>
          {title}
        </Typography>
      )}
      {ContentComponent}
    </>
  );
  return (
    <SheetView
      ref={ref}
      title={title}
      snapPoints={snapPoints}
      enablePanDownToClose={enablePanDownToClose}
      onPressBackdrop={onPressBackdrop}
      onClosed={onClosed}
    >
      {snapPoints ? (
        content
      ) : (
        <BottomSheetView style={{ paddingBottom: bottom }}>{content}</BottomSheetView>
      )}
    </SheetView>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, paddingBottom: 12 },
});
