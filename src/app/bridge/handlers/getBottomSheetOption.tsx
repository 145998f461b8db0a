import { StyleSheet, View } from 'react-native';

import type { RequestData } from '@/core/bridge/requestSchemas';
import { Illustration } from '@/ui/illustrations';
import { BottomSheetSlotPosition } from '@/ui/sheets';
import type { BottomSheetOption } from '@/ui/sheets';
import { GraphicComponent } from '@/ui/sheets/bodies/GraphicComponent';
import { ImageComponent } from '@/ui/sheets/bodies/ImageComponent';
import { ProfileComponent } from '@/ui/sheets/bodies/ProfileComponent';

type SheetRequest = RequestData['BOTTOM_SHEET_OPEN'];
export type SheetAnswer = { action: 'primary' | 'secondary' | 'close' };

function ReservedImage({ source }: { source: string }) {
  if (source !== 'HomeRecommendEnd' && source !== 'TolvaneUpdate') return null;
  return (
    <View style={styles.centred}>
      <Illustration type={source} />
    </View>
  );
}

/** The pieces of content in their slots. A later one takes the place of an earlier one. */
function placeElements({ profile, reservedImage, image, graphic }: SheetRequest) {
  const placed = [
    profile && {
      position: profile.position,
      element: (
        <ProfileComponent profile={{ imageUrl: profile.imageUrl, name: profile.nickname }} />
      ),
    },
    reservedImage && {
      position: reservedImage.position,
      element: <ReservedImage source={reservedImage.source} />,
    },
    image && {
      position: image.position,
      element: (
        <ImageComponent source={image.source} style={image.style} imageStyle={image.imageStyle} />
      ),
    },
    graphic && {
      position: graphic.position,
      element: <GraphicComponent type={graphic.type} style={graphic.style} />,
    },
  ];
  const slots = new Map<string, keyof BottomSheetOption>(Object.entries(BottomSheetSlotPosition));
  return Object.fromEntries(
    placed.flatMap((each) => {
      const slot = each && slots.get(each.position);
      return slot ? [[slot, each.element]] : [];
    }),
  ) as Pick<BottomSheetOption, (typeof BottomSheetSlotPosition)[BottomSheetSlotPosition]>;
}

/** Holds only what the page names: an update leaves the rest of the showing sheet as it is. */
export function getBottomSheetOption(
  request: SheetRequest,
  answer: (outcome: SheetAnswer) => void,
): BottomSheetOption {
  const { title, description, preventClosingUnlessClickButton } = request;
  const { primaryButtonLabel, primaryButtonLoading, secondaryButtonLabel } = request;
  const choose = (action: SheetAnswer['action']) => () => {
    answer({ action });
    return true;
  };
  return {
    ...(title !== undefined && { title }),
    ...(description !== undefined && { description }),
    ...(preventClosingUnlessClickButton !== undefined && { preventClosingUnlessClickButton }),
    ...(primaryButtonLabel && {
      primaryButton: {
        label: primaryButtonLabel,
        loading: primaryButtonLoading,
        onPress: choose('primary'),
      },
    }),
    ...(secondaryButtonLabel && {
      secondaryButton: { label: secondaryButtonLabel, onPress: choose('secondary') },
    }),
    ...placeElements(request),
    onClose: () => answer({ action: 'close' }),
  };
}

const styles = StyleSheet.create({ centred: { alignItems: 'center' } });
