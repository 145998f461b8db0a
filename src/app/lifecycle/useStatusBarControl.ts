import { usePathname } from 'expo-router';
import { useEffect } from 'react';

import { setStatusBar } from '@/platform/status-bar';

import { getStatusBarStyle } from './statusBarRule';

function changeStatusBar(path: string) {
  const style = getStatusBarStyle(path);
  if (style) setStatusBar({ barStyle: { style } });
}

/** Keeps the status bar readable on whatever screen shows. */
export function useStatusBarControl() {
  const path = usePathname();
  useEffect(() => changeStatusBar(path), [path]);
  return { changeStatusBar };
}
