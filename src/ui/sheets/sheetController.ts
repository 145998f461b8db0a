import type { BottomSheetOption, OptionBottomSheetHandle } from './bottomSheetOption';

/** What a flow that waits for a sheet gets: the choice made in it, or "close". */
export type BottomSheetResult<Choice = never> = Choice | { action: 'close'; value?: undefined };

/** Whoever sheets belong to. */
export type SheetOwner = { isFocused: () => boolean };

export type BottomSheetOperations = {
  /** False when the sheet doesn't show; its `onClose` has run then. */
  open: (option: BottomSheetOption) => boolean;
  update: (fields: BottomSheetOption) => void;
  close: () => void;
  forceClose: () => void;
  /** Tells the showing sheet from those before and after it. */
  getSheetId: () => number | undefined;
  /**
   * Opens the sheet that `describe` makes, and gives the first choice made in it. `choose` leaves the sheet
   * open: buttons that close it by themselves need no more, others call `close`.
   */
  ask: <Choice>(
    describe: (choose: (choice: Choice) => void, close: () => void) => BottomSheetOption,
  ) => Promise<BottomSheetResult<Choice>>;
  /** Whether the caller's screen is still the one that the user sees. */
  isInFront: () => boolean;
};

type ShownSheet = { id?: number; owner: SheetOwner; isPaying: boolean; onReplaced?: () => void };

type HostCell = { readonly current: OptionBottomSheetHandle | null };

const app: SheetOwner = { isFocused: () => true };

/**
 * Passes everything on to the app's one sheet host. A sheet belongs to the screen that opens it: it goes
 * when the user is led away, and a screen that the user has left opens none and touches nobody else's.
 */
export function createSheetController() {
  let cell: HostCell | undefined;
  const getHost = () => cell?.current;
  let last: ShownSheet | undefined;
  const shown = () =>
    last?.id !== undefined && last.id === getHost()?.getSheetId() ? last : undefined;

  function operationsOf(owner: SheetOwner): BottomSheetOperations {
    // What the app has said in place of the owner's sheet isn't the owner's to change.
    const reachHost = () => (shown()?.owner === owner ? getHost() : undefined);

    // A notice of the app shows only once, and a sale goes from sheet to sheet without being asked to.
    const mustGiveWay = ({ costs = false, givesWay = costs }: BottomSheetOption) =>
      givesWay && owner !== app && shown()?.owner === app;

    const show = (option: BottomSheetOption, onReplaced?: () => void) => {
      if (!owner.isFocused()) {
        // A sheet that was left for the store's sake has nothing more to tell.
        if (shown()?.owner === owner) getHost()?.remove();
      } else if (!mustGiveWay(option) && getHost()?.open(option)) {
        last?.onReplaced?.();
        const isPaying = option.primaryButton?.loading === true;
        last = { id: getHost()?.getSheetId(), owner, isPaying, onReplaced };
        return true;
      }
      option.onClose?.();
      return false;
    };

    return {
      open: (option) => show(option),
      update: (fields) => reachHost()?.update(fields),
      close: () => reachHost()?.close(),
      forceClose: () => reachHost()?.forceClose(),
      getSheetId: () => getHost()?.getSheetId(),
      ask: (describe) =>
        new Promise((settle) => {
          let id: number | undefined;
          const close = () => {
            if (getHost()?.getSheetId() === id) getHost()?.close();
          };
          const onClose = () => settle({ action: 'close' });
          if (show({ ...describe(settle, close), onClose }, onClose)) id = getHost()?.getSheetId();
        }),
      isInFront: owner.isFocused,
    };
  }

  return {
    ...operationsOf(app),
    operationsOf,
    /** Until then no sheet shows, and whoever waits for one gets "close" at once. */
    connect(host: HostCell) {
      cell = host;
    },
    /**
     * To be called when another screen may have come to the front, or when `left` has turned to another
     * subject. A running purchase is seen to its end.
     */
    removeLeftSheet(left?: SheetOwner) {
      const sheet = shown();
      if (!sheet || sheet.isPaying) return;
      if (sheet.owner === left || !sheet.owner.isFocused()) getHost()?.remove();
    },
  };
}
