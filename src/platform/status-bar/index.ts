import { Platform, StatusBar } from 'react-native';

import type { StatusBarSetting } from './types';

export function setStatusBar({
  barStyle,
  backgroundColor = { color: 'transparent' },
}: StatusBarSetting): void {
  StatusBar.setBarStyle(barStyle.style, barStyle.animated);
  if (Platform.OS === 'android') {
    StatusBar.setBackgroundColor(backgroundColor.color, backgroundColor.animated);
  }
}
