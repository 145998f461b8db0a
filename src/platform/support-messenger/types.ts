/** Fields of the user; unknown ones may be named without a value. */
export type MessengerProfile = Record<string, string | number | undefined>;

type KnownProfile = Record<string, string | number>;

export type MessengerBootConfig = {
  pluginKey: string;
  language: 'ko' | 'ja';
  bubbleOption: { position: 'top'; yMargin?: number };
  /** Absent for a guest. */
  memberId?: string;
};

/** `next` does with the link what the messenger would have done. */
export type LinkHandler = (url: string, next: () => void) => void;

/** The chat with customer support, which the support service draws itself. */
export type SupportMessenger = {
  /** Fails when the service refuses. */
  boot: (config: MessengerBootConfig) => Promise<void>;
  isBooted: () => Promise<boolean>;
  showMessenger: () => Promise<void>;
  hideMessenger: () => Promise<void>;
  openWorkflow: (id: string) => Promise<void>;
  updateUser: (profile: KnownProfile) => Promise<void>;
  shutdown: () => Promise<void>;
  /** Each event has one handler; a new one takes the place of the last. */
  onLinkClick: (handler: LinkHandler) => void;
  onShow: (handler: () => void) => void;
};
