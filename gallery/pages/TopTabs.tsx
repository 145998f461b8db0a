/*
 * Builds a tab navigator with three screens and a tab bar of its own. The navigator hands TabBar
 * its routes, its navigation object and an animated position; a press navigates by route name, and
 * the new state comes back as props. TopTabsPage takes its text from the current route's name, so
 * one component can serve several tabs.
 */
import { useRoute } from 'expo-router/react-navigation';
import { useState } from 'react';
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { MaterialTopTabs, type MaterialTopTabBarProps } from '@/ui/components/MaterialTopTabs';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

/**
 * The keys must equal the screen names declared in TopTabsLayout. The cast in TabBar hides a
 * mismatch from the type checker, and that tab would then have no title.
 */
const titles = { index: '받은 신청', sent: '보낸 신청', archive: '보관함' };

/**
 * Uses two sources for the current tab. `state.index` sets the text colour and aria-selected in
 * whole steps, while `position` is an animated value that moves the line smoothly between tabs.
 */
function TabBar({ state, navigation, position }: MaterialTopTabBarProps) {
  // Assumes that the bar spans the whole window. With a width of 390 and three routes a tab is 130
  // wide, so the line stands at 130 for position 1 and at 195 halfway to the last tab.
  const tabWidth = useWindowDimensions().width / state.routes.length;
  return (
    <View>
      <View style={styles.bar} role="tablist">
        {state.routes.map(({ key, name }, index) => {
          const title = titles[name as keyof typeof titles];
          const isFocused = index === state.index;
          return (
            <Touchable
              key={key}
              role="tab"
              label={title}
              aria-selected={isFocused}
              onPress={() => navigation.navigate(name)}
              style={styles.tab}
            >
              <Typography variant="body1B" color={isFocused ? 'black' : 'black-op-40'}>
                {title}
              </Typography>
            </Touchable>
          );
        })}
      </View>
      <Animated.View
        style={[
          styles.line,
          { width: tabWidth, transform: [{ translateX: Animated.multiply(position, tabWidth) }] },
        ]}
      />
    </View>
  );
}

/**
 * The order of the screens is the order of the tabs. Only the archive is marked lazy, so it can be
 * compared with the other two.
 */
export const TopTabsLayout = () => (
  <MaterialTopTabs tabBar={(props) => <TabBar {...props} />}>
    <MaterialTopTabs.Screen name="index" />
    <MaterialTopTabs.Screen name="sent" />
    <MaterialTopTabs.Screen name="archive" options={{ lazy: true }} />
  </MaterialTopTabs>
);

/** Counts, so that one sees whether a page keeps its state. */
export function TopTabsPage() {
  const { name } = useRoute();
  // Lives in the component, so a page that is unmounted and mounted again starts from 0. The
  // thirty rows below make the page long enough to watch its scroll position as well.
  const [count, setCount] = useState(0);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <MirvoButton onPress={() => setCount(count + 1)}>{`${name}: ${count}`}</MirvoButton>
      {Array.from({ length: 30 }, (_, row) => (
        <Typography key={row}>{`${name} ${row + 1}`}</Typography>
      ))}
    </ScrollView>
  );
}

/**
 * flex: 1 gives the tabs equal shares of the bar, which is what the width computed for the line
 * relies on.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 44 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  line: { height: 2, backgroundColor: MirvoColor.Black },
  page: { padding: 16, gap: 12 },
});
