import { Modal } from 'react-native';

import type { AppWindowProps } from './types';

/** Browsers stack windows in the order in which they were first drawn: this one is drawn when it opens. */
export const AppWindow = ({ label, ...props }: AppWindowProps) => (
  <Modal transparent animationType="none" aria-label={label} {...props} />
);
