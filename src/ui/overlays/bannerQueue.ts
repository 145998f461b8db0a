import { createListeners } from '@/platform/createListeners';

export type InternalNotification = {
  /** The deep link that the banner leads to. Banners are muted by it. */
  action?: string;
  body: string;
  /** Address of the picture beside the text. */
  iconPath?: string;
  onPress?: () => void;
};

/** A banner on its way: sliding or standing down, or sliding up again. */
export type StagedBanner = { id: number; banner: InternalNotification; isDown: boolean };

export const SLIDE_MS = 300;
const HOLD_MS = 4000;
/** Between one banner's end and the next banner. */
const PAUSE_MS = 500;

/** Shows one banner at a time, in the order in which they were put. */
export function createBannerQueue() {
  let waiting: InternalNotification[] = [];
  let staged: StagedBanner | undefined;
  let mutedAction = '';
  let timer: ReturnType<typeof setTimeout> | undefined;
  let count = 0;
  const listeners = createListeners();

  const stage = (next: StagedBanner | undefined) => {
    staged = next;
    listeners.tell();
  };

  const wait = (ms: number, step: () => void) => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      timer = undefined;
      step();
    }, ms);
  };

  const showNext = () => {
    const [next, ...rest] = waiting;
    if (!next) return;
    waiting = rest;
    stage({ id: ++count, banner: next, isDown: true });
    wait(SLIDE_MS + HOLD_MS, hide);
  };

  /** Sends the banner up from where it stands. */
  function hide() {
    if (!staged?.isDown) return;
    stage({ ...staged, isDown: false });
    wait(SLIDE_MS, () => {
      stage(undefined);
      wait(PAUSE_MS, showNext);
    });
  }

  return {
    put(banner: InternalNotification) {
      if (banner.action !== undefined && banner.action === mutedAction) return;
      waiting = [...waiting, banner];
      // A running timer belongs to the banner on screen, or to the pause after the last one.
      if (timer === undefined) showNext();
    },
    /** Drops the banners of one action, those to come and those that wait; "" lifts the mute. */
    mute(action: string) {
      mutedAction = action;
      waiting = waiting.filter((banner) => banner.action !== action);
      if (action !== '' && staged?.banner.action === action) hide();
    },
    hide,
    current: () => staged,
    subscribe: listeners.add,
    stop() {
      clearTimeout(timer);
    },
  };
}

export type BannerQueue = ReturnType<typeof createBannerQueue>;
