import { usePathname } from 'expo-router';
import { createContext, useContext, useState, type PropsWithChildren, type ReactNode } from 'react';

import { GlobalModal, type GlobalModalProps } from './GlobalModal';

export type ModalOption = Pick<GlobalModalProps, 'size' | 'radius' | 'backDropAction'> & {
  content: ReactNode;
  animation?: GlobalModalProps['animationType'];
};

type ModalInfo = ModalOption & { isVisible: boolean; screen: string };

type ModalControl = {
  /** Replaces whatever modal was open. */
  open: (option: ModalOption) => void;
  close: () => void;
  /** The modal that is open. */
  modalInfo?: ModalInfo;
};

const ModalContext = createContext<Partial<ModalControl>>({});

/** The app's one modal. Outside its provider there are no operations. */
export const useModal = () => useContext(ModalContext);

export function ModalProvider({ children }: PropsWithChildren) {
  // A modal that was closed stays here, as its content still shows while the window goes.
  const [info, setInfo] = useState<ModalInfo>();
  const screen = usePathname();
  const control: ModalControl = {
    open: (option) => setInfo({ ...option, isVisible: true, screen }),
    close: () => setInfo((last) => last && { ...last, isVisible: false }),
    modalInfo: info?.isVisible ? info : undefined,
  };
  // It belongs to the screen that opened it.
  if (info?.isVisible && info.screen !== screen) control.close();
  return (
    <ModalContext value={control}>
      {children}
      <GlobalModal
        visible={info?.isVisible ?? false}
        size={info?.size}
        radius={info?.radius}
        animationType={info?.animation}
        backDropAction={info?.backDropAction}
        onClose={control.close}
      >
        {info?.content}
      </GlobalModal>
    </ModalContext>
  );
}
