import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { MaterialTopTabBarProps } from '@/ui/components/MaterialTopTabs';
import { EvenTopTabBar } from '@/ui/components/top-tabs/EvenTopTabBar';
import { MirvoColor } from '@/ui/tokens/colors';

const track = { height: 2, backgroundColor: MirvoColor.BlackOp05 };
const look = { size: 24, lineHeight: 30, weight: 'bold', letterSpacing: -0.25 } as const;

export function StationTopTabBar(props: MaterialTopTabBarProps) {
  const { top } = useSafeAreaInsets();
  return (
    <EvenTopTabBar
      {...props}
      height={52}
      topInset={top}
      track={track}
      look={look}
      restColor="gray-400"
    />
  );
}
