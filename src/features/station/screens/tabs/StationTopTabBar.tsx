import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { MaterialTopTabBarProps } from '@/ui/components/MaterialTopTabs';
import { getTabLabel, openTab } from '@/ui/components/top-tabs/tabRoutes';
import { TopTabFrame } from '@/ui/components/top-tabs/TopTabFrame';
import { MirvoColor } from '@/ui/tokens/colors';

import { StationTopTabBarItem } from './StationTopTabBarItem';

const track = { height: 2, backgroundColor: MirvoColor.BlackOp05 };

function StationTopTabBarComponent({
  state,
  descriptors,
  navigation,
  position,
}: MaterialTopTabBarProps) {
  const { top } = useSafeAreaInsets();
  const tabWidth = useWindowDimensions().width / state.routes.length;
  return (
    <TopTabFrame position={position} height={52} topInset={top} tabWidth={tabWidth} track={track}>
      {state.routes.map((route, index) => (
        <StationTopTabBarItem
          key={route.key}
          index={index}
          label={getTabLabel(descriptors, route)}
          isFocused={index === state.index}
          position={position}
          onPress={() => openTab(navigation, route)}
        />
      ))}
    </TopTabFrame>
  );
}

export const StationTopTabBar = (props: MaterialTopTabBarProps) => (
  <StationTopTabBarComponent {...props} />
);
