type Data = Record<string, unknown>;

/** A system notification that the user has tapped. */
export type NotificationTap = {
  identifier: string;
  /** Type "push" marks a notification that the system showed straight from a push message. */
  trigger?: { type?: string; payload?: Data };
  /** What the app gave to a notification that it showed itself. */
  data: Data;
};

export type SystemNotifications = {
  /** While the app is in use the system shows nothing: the app has banners of its own. */
  hideWhileInUse: () => void;
  present: (notification: { body: string; data: Data }) => Promise<void>;
  /** Answers the step that ends the listening. */
  onTap: (listener: (tap: NotificationTap) => void) => () => void;
  /** The latest tap, which may have opened the app. Given once, so that a reload doesn't repeat it. */
  takeLastTap: () => Promise<NotificationTap | undefined>;
  clearBadge: () => Promise<void>;
};
