import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { MaterialTopTabBarProps } from '@/ui/components/MaterialTopTabs';
import { MirvoColor } from '@/ui/tokens/colors';

import { StationTopTabBarItem } from './StationTopTabBarItem';

export function StationTopTabBarComponent({
  state,
  descriptors,
  navigation,
  position,
}: MaterialTopTabBarProps) {
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const tabWidth = width / state.routes.length;

  // Lists scroll to their top when the tab that shows them is pressed once more.
  const openTab = ({ key, name }: { key: string; name: string }) => {
    navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    navigation.navigate(name);
  };

  return (
    <View style={[styles.bar, { height: HEIGHT + top, paddingTop: top }]}>
      <View role="tablist" style={styles.items}>
        {state.routes.map((route, index) => {
          const { tabBarLabel, title } = descriptors[route.key]?.options ?? {};
          const label = tabBarLabel ?? title ?? route.name;
          return (
            <StationTopTabBarItem
              key={route.key}
              index={index}
              label={typeof label === 'string' ? label : undefined}
              isFocused={index === state.index}
              position={position}
              onPress={() => openTab(route)}
            />
          );
        })}
      </View>
      <View style={styles.track}>
        <Animated.View
          style={[
            styles.indicator,
            { width: tabWidth, transform: [{ translateX: Animated.multiply(position, tabWidth) }] },
          ]}
        />
      </View>
    </View>
  );
}

export const StationTopTabBar = (props: MaterialTopTabBarProps) => (
  <StationTopTabBarComponent {...props} />
);

const HEIGHT = 52;
const LINE = 2;

const styles = StyleSheet.create({
  bar: { backgroundColor: MirvoColor.White },
  items: { flex: 1, flexDirection: 'row' },
  track: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: LINE,
    backgroundColor: MirvoColor.BlackOp05,
  },
  indicator: { height: LINE, backgroundColor: MirvoColor.Black },
});
