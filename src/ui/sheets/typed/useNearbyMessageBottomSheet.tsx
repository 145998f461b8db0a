import type { BottomSheetOption } from '../bottomSheetOption';
import { NearbyMessageComponent } from '../bodies/NearbyMessageComponent';
import type { OpenSheet } from '../sheetController';
import { thenClose } from '../thenClose';

export type NearbyMessageOptions = BottomSheetOption & {
  /** The tip that the user shares now. */
  message?: string;
  /** What the user wrote before the server refused it. */
  draft?: string;
  messageTotalCount?: number;
  onPrimaryAction?: (tip: { message: string }) => void | Promise<void>;
};

/** Shares a tip about the neighbourhood, a feature of the Korean market. */
export function useNearbyMessageBottomSheet() {
  const openNearbyMessageBottomSheet: OpenSheet<NearbyMessageOptions> = (
    { message, draft, messageTotalCount, onPrimaryAction, ...option },
    host,
  ) => {
    const press = thenClose(host);
    host.open({
      title: '나만 알고 있는 동네 꿀팁은?',
      Body1Component: (
        <NearbyMessageComponent
          prevMessage={message}
          draft={draft}
          messageTotalCount={messageTotalCount}
          onPressDone={(text) => press(() => onPrimaryAction?.({ message: text }))}
        />
      ),
      ...option,
    });
  };

  return { openNearbyMessageBottomSheet };
}
