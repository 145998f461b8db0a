import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { sleep } from '@/core/sleep';
import { getStoredBoolean, setStoredBoolean, storeKey } from '@/core/storage';
import { useFreeBiscuitSheet } from '@/features/store/sheets/useFreeBiscuitSheet';

const OPENING_DELAY = 500;

/** Explains once, after a sign-in, what can be earned by rating. */
export function useBonusBiscuitBottomSheet({
  isMan,
  enabled,
}: {
  isMan: boolean;
  enabled: boolean;
}) {
  const { t } = useTranslation();
  const { openFreeBiscuitSheet } = useFreeBiscuitSheet({ isMan });
  const hasOpened = useRef(false);

  const explain = useEffectEvent(async () => {
    await sleep(OPENING_DELAY);
    const wasShown = await getStoredBoolean(storeKey.bonusBiscuitBottomSheetShown);
    if (wasShown || hasOpened.current) return;
    // A screen that the user has left meanwhile opens no sheet.
    hasOpened.current = openFreeBiscuitSheet(t('지금 친구 둘러보기.t'));
    if (!hasOpened.current) return;
    // Without the device's storage it comes once more.
    setStoredBoolean(storeKey.bonusBiscuitBottomSheetShown, true).catch(() => undefined);
  });

  useEffect(() => {
    // A device that can't be asked is told nothing.
    if (enabled) explain().catch(() => undefined);
  }, [enabled]);
}
