import { useEffect, useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { SHEET_ANIMATION_MS } from './closingWatch';
import { useTouchInSheet } from './useTouchInSheet';

/** The sheet has come to rest by then, and the finger has been off for a while. */
const CALM_MS = SHEET_ANIMATION_MS + 350;

type CalmButtonsProps = {
  /** Changes with each sheet and each movement, which both bring a button under the finger. */
  movement: string;
  children: ReactNode;
};

/**
 * Buttons that cost something. The price of an action may come late, and with it the sheet: a user who taps
 * again meanwhile means what the sheet covers, and must not pay for that.
 */
export function CalmButtons({ movement, children }: CalmButtonsProps) {
  const [touches, setTouches] = useState(0);
  const [calmAfter, setCalmAfter] = useState<string>();
  const disturbance = `${movement} ${touches}`;
  const isCalm = calmAfter === disturbance;
  useTouchInSheet(!isCalm, () => setTouches((count) => count + 1));

  useEffect(() => {
    const timer = setTimeout(() => setCalmAfter(disturbance), CALM_MS);
    return () => clearTimeout(timer);
  }, [disturbance]);

  return <View pointerEvents={isCalm ? 'auto' : 'none'}>{children}</View>;
}
