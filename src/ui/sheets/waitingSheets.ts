import type { OptionBottomSheetHandle } from './bottomSheetOption';
import type { OpenSheet } from './sheetController';
import type { TypedSheets } from './typedOpeners';

type Name = keyof TypedSheets;
type Call = { name: Name; options: { onClose?: () => void }; host: OptionBottomSheetHandle };

/** Takes calls for the typed sheets from the start on, and passes them on once those are there. */
export function createWaitingSheets(onFirstCall: () => void) {
  let sheets: TypedSheets | undefined;
  let waiting: Call[] = [];

  const pass = ({ name, options, host }: Call, to: TypedSheets) =>
    (to[name] as OpenSheet<object>)(options, host);

  const call = (next: Call) => {
    if (sheets) return pass(next, sheets);
    waiting.push(next);
    onFirstCall();
  };

  const takeWaiting = () => {
    const calls = waiting;
    waiting = [];
    return calls;
  };

  return {
    openers: new Proxy({} as TypedSheets, {
      get:
        (_target, name): OpenSheet<Call['options']> =>
        (options, host) =>
          call({ name: name as Name, options, host }),
    }),
    arrive: (arrived: TypedSheets) => {
      sheets = arrived;
      takeWaiting().forEach((waitingCall) => pass(waitingCall, arrived));
    },
    /** Whoever waits for a sheet that can't come goes on as if it had been closed. */
    giveUp: () => takeWaiting().forEach(({ options }) => options.onClose?.()),
  };
}
