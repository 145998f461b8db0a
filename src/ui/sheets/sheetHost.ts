import { createListeners } from '@/platform/createListeners';

import type { BottomSheetButtonOption, BottomSheetOption } from './bottomSheetOption';

type HostedSheet = {
  option: BottomSheetOption;
  /**
   * The drawn sheet that shows the option. A sheet that replaces a showing one is drawn by the same
   * view; one that follows a closed sheet needs a new view, as the old one stands in its closed
   * position.
   */
  view: number;
};

/**
 * Holds at most one sheet. Whoever draws it subscribes, shows `current()` and reports `closed()`.
 *
 * `onClose` of a sheet runs once when that sheet has closed. It never runs for a sheet that another
 * one replaced: its caller has moved on to the next sheet.
 */
export function createSheetHost() {
  let hosted: HostedSheet | undefined;
  let view = 0;
  let openings = 0;
  let isPinned = false;
  const listeners = createListeners();

  const hold = (next: HostedSheet | undefined) => {
    hosted = next;
    listeners.tell();
  };

  /** A press may open the next sheet itself; its answer must not close that one. */
  const closingOwnSheetOnly = (button: BottomSheetButtonOption): BottomSheetButtonOption => {
    const opening = openings;
    const isOwnSheet = (closes: boolean) => closes && opening === openings;
    return {
      ...button,
      onPress() {
        const answer = button.onPress();
        return typeof answer === 'boolean' ? isOwnSheet(answer) : answer.then(isOwnSheet);
      },
    };
  };

  const prepare = (fields: BottomSheetOption): BottomSheetOption => ({
    ...fields,
    ...(fields.primaryButton && { primaryButton: closingOwnSheetOnly(fields.primaryButton) }),
    ...(fields.secondaryButton && { secondaryButton: closingOwnSheetOnly(fields.secondaryButton) }),
  });

  return {
    subscribe: listeners.add,

    current: () => hosted,

    getSheetId: () => (hosted ? openings : undefined),

    open(option: BottomSheetOption): boolean {
      if (isPinned) return false;
      isPinned = option.isForceUpdate === true;
      openings += 1;
      hold({ option: prepare(option), view });
      return true;
    },

    update(fields: BottomSheetOption) {
      if (hosted) hold({ ...hosted, option: { ...hosted.option, ...prepare(fields) } });
    },

    /** The drawn sheet has gone. */
    closed() {
      if (!hosted) return;
      const { onClose } = hosted.option;
      view += 1;
      // Let go first: `onClose` may open the next sheet.
      hold(undefined);
      onClose?.();
    },
  };
}
