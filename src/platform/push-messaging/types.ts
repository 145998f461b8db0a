export type PushMessage = {
  messageId?: string;
  data?: Record<string, unknown>;
  /** Present when the system itself shows the message while the app is away. */
  notification?: unknown;
};

export type PushPermission = 'granted' | 'denied' | 'undetermined';

type StopListening = () => void;

/** Messages that the app's server sends to this device. */
export type PushMessaging = {
  getToken: () => Promise<string>;
  deleteToken: () => Promise<void>;
  requestPermission: () => Promise<PushPermission>;
  /** Messages that arrive while the app is in use. */
  onMessage: (listener: (message: PushMessage) => void) => StopListening;
  onTokenRefresh: (listener: (token: string) => void) => StopListening;
  /** For messages that arrive while the app is in the background or closed. */
  setBackgroundMessageHandler: (handler: (message: PushMessage) => Promise<void>) => void;
  getInitialNotification: () => Promise<PushMessage | null>;
  onNotificationOpenedApp: (listener: (message: PushMessage) => void) => StopListening;
  isDeviceRegisteredForRemoteMessages: () => boolean;
  registerDeviceForRemoteMessages: () => Promise<void>;
};

export type PushMessagingOptions = {
  /** A build for trying things out: the browser then takes messages from its page. */
  isLocal: boolean;
};
