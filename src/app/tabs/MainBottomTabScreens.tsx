import { Tabs } from 'expo-router/js-tabs';
import type { BottomTabNavigationOptions } from 'expo-router/js-tabs';

import { coveredSceneStyle } from '@/platform/covered-scene';
import { useAutoLocationSync } from '@/ui/hooks/useAutoLocationSync';
import { MirvoColor } from '@/ui/tokens/colors';

import { MainBottomTabBar } from './MainBottomTabBar';

type Tab = { key: string };
type ScreenOptionsInput = {
  route: Tab;
  navigation: { getState: () => { index: number; routes: Tab[] } };
};

/** Also while another screen covers the tabs: they aren't drawn anew when that one goes. */
function isChosen({ route, navigation }: ScreenOptionsInput): boolean {
  const { index, routes } = navigation.getState();
  return routes[index]?.key === route.key;
}

const screenOptions = (tab: ScreenOptionsInput): BottomTabNavigationOptions => ({
  headerShown: false,
  sceneStyle: [{ backgroundColor: MirvoColor.White }, !isChosen(tab) && coveredSceneStyle],
});

const MainBottomTabScreens = ({ hasCommunity }: { hasCommunity: boolean }) => (
  <Tabs screenOptions={screenOptions} tabBar={(props) => <MainBottomTabBar {...props} />}>
    <Tabs.Screen name="home" />
    <Tabs.Protected guard={hasCommunity}>
      <Tabs.Screen name="community" />
    </Tabs.Protected>
    <Tabs.Screen name="rating" />
    <Tabs.Screen name="station" />
    <Tabs.Screen name="chat-list" />
    <Tabs.Screen name="my-page" />
  </Tabs>
);

export function MainBottomTabScreensKR() {
  useAutoLocationSync();
  return <MainBottomTabScreens hasCommunity />;
}

export const MainBottomTabScreensJP = () => <MainBottomTabScreens hasCommunity={false} />;
