export type EventValue = string | number | boolean | null | undefined;

/** Names in snake_case; never an access token, a refresh token or a phone number. */
export type EventProperties = Record<string, EventValue | readonly EventValue[]>;

/** In the order in which the services' purchase calls take them. */
type PurchaseValues = [
  orderId: string,
  productId: string,
  price: number,
  currency: string,
  receipt: string,
  properties: EventProperties,
  signature: string,
];

/** One outside service that hears of what users do. */
export type AnalyticsClient = {
  log: (name: string, properties?: EventProperties) => void;
  logPurchase: (...values: PurchaseValues) => void;
  sendConversion: (name: string) => void;
  updateUserProperties: (userId: string, properties?: EventProperties) => void;
  putUserProperties: (properties: EventProperties) => void;
  /** Forgets the user at once. */
  logout: () => void;
  /** Sends what still waits; services without it send by themselves. */
  flush?: () => Promise<unknown>;
};

/** Nothing when the build has no key for the service. */
export type Connect<Options> = (options: Options) => Promise<AnalyticsClient | undefined>;

export type AmplitudeOptions = { apiKey?: string };
export type BrazeOptions = { apiKey?: string; endpoint?: string };
export type SingularOptions = {
  apiKey?: string;
  secret?: string;
  /** Called with the app link behind an attribution link that opened the app. */
  onDeepLink: (link: string) => void;
};
