import type { ReactNode } from 'react';

export type AppWindowProps = {
  /** Read out when the window opens. */
  label: string;
  /** The back button and Escape. */
  onRequestClose?: () => void;
  children: ReactNode;
};
