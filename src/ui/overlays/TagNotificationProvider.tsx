import { createContext, useContext, useEffect, useState, type PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TagNotification } from './TagNotification';
import { createToastQueue } from './toastQueue';
import type { TagNotificationOption } from './toastStage';

type TagNotifications = { open: (option: TagNotificationOption) => void };

export const TagNotificationContext = createContext<TagNotifications>({ open: () => undefined });

/** Shows a toast, or queues it behind those that were opened before. */
export const useTagNotification = () => useContext(TagNotificationContext);

export function TagNotificationProvider({ children }: PropsWithChildren) {
  const insets = useSafeAreaInsets();
  const [queue] = useState(createToastQueue);
  const [notifications] = useState<TagNotifications>(() => ({ open: queue.open }));
  useEffect(() => queue.stop, [queue]);

  return (
    <TagNotificationContext.Provider value={notifications}>
      {children}
      <TagNotification stage={queue.stage} style={[styles.top, { top: insets.top }]} />
    </TagNotificationContext.Provider>
  );
}

const styles = StyleSheet.create({ top: { position: 'absolute', left: 0, right: 0 } });
