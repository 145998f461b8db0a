import { createContext, useContext, useRef, useState, type PropsWithChildren } from 'react';

import { Popup, type PopupHandle } from './Popup';

export const PopupContext = createContext<PopupHandle>({
  open: () => undefined,
  close: () => undefined,
});

export const usePopup = () => useContext(PopupContext);

export function PopupProvider({ children }: PropsWithChildren) {
  const view = useRef<PopupHandle>(null);
  const [popup] = useState<PopupHandle>(() => ({
    open: (option) => view.current?.open(option),
    close: () => view.current?.close(),
  }));
  return (
    <PopupContext.Provider value={popup}>
      {children}
      <Popup ref={view} onClose={() => undefined} />
    </PopupContext.Provider>
  );
}
