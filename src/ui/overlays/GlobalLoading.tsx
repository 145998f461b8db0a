import { createContext, useContext, useState, type PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

import { LoadingIndicator } from '@/ui/components/LoadingIndicator';

import { FocusTrap } from './FocusTrap';

type GlobalLoading = { open: () => void; close: () => void };

const GlobalLoadingContext = createContext<GlobalLoading>({
  open: () => undefined,
  close: () => undefined,
});

/** Raises and lowers the one veil over the whole app; it doesn't count, so one `close` lowers it. */
export const useGlobalLoading = () => useContext(GlobalLoadingContext);

export function GlobalLoadingProvider({ children }: PropsWithChildren) {
  const [isShown, setIsShown] = useState(false);
  const [veil] = useState<GlobalLoading>(() => ({
    open: () => setIsShown(true),
    close: () => setIsShown(false),
  }));
  return (
    <GlobalLoadingContext.Provider value={veil}>
      {children}
      {isShown && (
        <FocusTrap style={styles.veil}>
          <LoadingIndicator />
        </FocusTrap>
      )}
    </GlobalLoadingContext.Provider>
  );
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
});
