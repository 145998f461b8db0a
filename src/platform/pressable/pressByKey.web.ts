import type { GestureResponderEvent, Role } from 'react-native';

import type { PressByKey } from './types';

/** React Native for Web presses buttons with both keys, and all else but links with Enter. */
const missingKeys: Partial<Record<Role, string>> = {
  link: 'Enter',
  checkbox: ' ',
  radio: ' ',
  tab: ' ',
  menuitem: ' ',
};

type KeyEvent = GestureResponderEvent & Pick<KeyboardEvent, 'key' | 'repeat'>;

export const pressByKey: PressByKey = ({ role, disabled, onPress }) => {
  const key = role && missingKeys[role];
  if (!key || !onPress || disabled) return undefined;
  return {
    onKeyDown: (event: KeyEvent) => {
      if (event.key !== key || event.target !== event.currentTarget) return;
      // Space would scroll the page.
      event.preventDefault();
      if (!event.repeat) onPress(event);
    },
  };
};
