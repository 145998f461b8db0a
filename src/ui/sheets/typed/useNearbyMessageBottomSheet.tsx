import type { BottomSheetOption } from '../bottomSheetOption';
import { NearbyMessageComponent } from '../bodies/NearbyMessageComponent';
import type { OpenSheet } from '../sheetController';
import { thenClose } from '../thenClose';

export type NearbyMessageOptions = BottomSheetOption & {
  /** The tip that the user shares now. */
  message?: string;
  messageTotalCount?: number;
  onPrimaryAction?: (tip: { message: string }) => void | Promise<void>;
};

/** Shares a tip about the neighbourhood, a feature of the Korean market. */
export function useNearbyMessageBottomSheet() {
  const openNearbyMessageBottomSheet: OpenSheet<NearbyMessageOptions> = (
    { message, messageTotalCount, onPrimaryAction, ...option },
    host,
  ) => {
    const press = thenClose(host);
    host.open({
      title: '나만 알고 있는 동네 꿀팁은?',
      Body1Component: (
        <NearbyMessageComponent
          prevMessage={message}
          messageTotalCount={messageTotalCount}
          onPressDone={(text) => press(() => onPrimaryAction?.({ message: text }))}
        />
      ),
      ...option,
    });
  };

  return { openNearbyMessageBottomSheet };
}
