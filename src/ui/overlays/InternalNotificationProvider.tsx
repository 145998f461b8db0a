import {
  createContext,
  useContext,
  useEffect,
  useState,
  useSyncExternalStore,
  type PropsWithChildren,
} from 'react';

import { createBannerQueue, type BannerQueue, type InternalNotification } from './bannerQueue';
import { lateBanner } from './lateBanner';

type InternalNotifications = {
  /** Shows the banner, queues it behind others, or drops it when its action is muted. */
  putNotification: (banner: InternalNotification) => void;
  /** Mutes the banners of one action at a time; "" lifts the mute. */
  muteNotification: (action: string) => void;
};

const InternalNotificationContext = createContext<InternalNotifications>({
  putNotification: () => undefined,
  muteNotification: () => undefined,
});

/** The notification banners that appear over the app while it is in use. */
export const useInternalNotification = () => useContext(InternalNotificationContext);

function BannerPlace({ queue }: { queue: BannerQueue }) {
  const staged = useSyncExternalStore(queue.subscribe, queue.current, queue.current);
  const { part: Banner } = lateBanner.usePart(staged !== undefined);
  return Banner ? <Banner queue={queue} /> : null;
}

export function InternalNotificationProvider({ children }: PropsWithChildren) {
  const [queue] = useState(createBannerQueue);
  const [notifications] = useState<InternalNotifications>(() => ({
    putNotification: queue.put,
    muteNotification: queue.mute,
  }));
  useEffect(() => queue.stop, [queue]);

  return (
    <InternalNotificationContext value={notifications}>
      {children}
      <BannerPlace queue={queue} />
    </InternalNotificationContext>
  );
}
