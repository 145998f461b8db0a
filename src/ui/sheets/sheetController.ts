import type { BottomSheetOption, OptionBottomSheetHandle } from './bottomSheetOption';

/** What a flow that waits for a sheet gets: the choice made in it, or "close". */
export type BottomSheetResult<Choice = never> = Choice | { action: 'close'; value?: undefined };

/** Opens a typed sheet on a host. */
export type OpenSheet<Options> = (options: Options, host: OptionBottomSheetHandle) => void;

type TypedOpener<Options, Choice> = {
  /** The caller's own handlers are called. */
  sync: (options: Options) => void;
  /** Yields the first choice. Handlers of the same purpose in `options` are not called. */
  async: (options: Options) => Promise<BottomSheetResult<Choice>>;
};

type HostCell = { readonly current: OptionBottomSheetHandle | null };

/** Forwards everything to the host registered last, and lets flows wait for a sheet's result. */
export function createSheetController() {
  let hosts: OptionBottomSheetHandle[] = [];
  const currentHost = () => hosts.at(-1);

  /** Tells the flow that waits for the showing sheet that it is gone. */
  let dismissShowing: (() => void) | undefined;

  const openFor = (dismiss?: () => void) => (option: BottomSheetOption) => {
    if (!currentHost()?.open(option)) {
      dismiss?.();
      return false;
    }
    dismissShowing?.();
    dismissShowing = dismiss;
    return true;
  };

  const host: OptionBottomSheetHandle = {
    open: openFor(),
    update: (fields) => currentHost()?.update(fields),
    close: () => currentHost()?.close(),
    forceClose: () => currentHost()?.forceClose(),
    getSheetId: () => currentHost()?.getSheetId(),
  };

  return {
    host,

    addBottomSheet({ current }: HostCell) {
      if (!current) return { remove: () => undefined };
      hosts = [...hosts, current];
      return {
        remove() {
          hosts = hosts.filter((other) => other !== current);
        },
      };
    },

    /**
     * For sheets with choices, also those that their owners make for themselves.
     * `choices` gives the handlers through which the sheet reports what the user chose.
     */
    typed<Options extends { onClose?: () => void }, Choice>(
      open: OpenSheet<Options>,
      choices: (choose: (choice: Choice) => void) => Partial<Options>,
    ): TypedOpener<Options, Choice> {
      return {
        sync: (options) => open(options, host),
        async: (options) =>
          new Promise((settle) => {
            const onClose = () => settle({ action: 'close' });
            open({ ...options, ...choices(settle), onClose }, { ...host, open: openFor(onClose) });
          }),
      };
    },
  };
}

export type SheetController = ReturnType<typeof createSheetController>;
