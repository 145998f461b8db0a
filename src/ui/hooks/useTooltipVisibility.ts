import { useEffect, useRef, useState } from 'react';

import { getStoredString, setStoredString } from '@/core/storage';

import { isTooltipResetRequired } from './tooltipReset';

const shownMs = 3000;

type Options = {
  tooltipStoreKey: string;
  autoHide?: boolean;
  /** Lets the tooltip show again on later days, from this hour on. */
  resetHour?: number;
};

/** Shows a tooltip once, and remembers on the device that it has. */
export function useTooltipVisibility({ tooltipStoreKey, autoHide = true, resetHour }: Options) {
  const [isShowTooltip, setIsShowTooltip] = useState(false);
  const hideTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(hideTimer.current), []);

  const handleHideTooltip = () => setIsShowTooltip(false);

  const handleShowTooltip = async () => {
    const lastShown = await getStoredString(tooltipStoreKey);
    const now = new Date();
    const isDueAgain =
      resetHour !== undefined &&
      resetHour >= 0 &&
      isTooltipResetRequired(now, new Date(lastShown), resetHour);
    if (lastShown && !isDueAgain) return;

    setIsShowTooltip(true);
    if (autoHide) {
      clearTimeout(hideTimer.current);
      hideTimer.current = setTimeout(handleHideTooltip, shownMs);
    }
    await setStoredString(tooltipStoreKey, now.toISOString());
  };

  return { isShowTooltip, handleShowTooltip, handleHideTooltip };
}
