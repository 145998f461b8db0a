import type { MaterialTopTabBarProps } from '../MaterialTopTabs';

type TabRoute = MaterialTopTabBarProps['state']['routes'][number];

/** What a tab is called; only texts can be shown. */
export function getTabLabel(
  descriptors: MaterialTopTabBarProps['descriptors'],
  { key, name }: TabRoute,
): string {
  const { tabBarLabel, title } = descriptors[key]?.options ?? {};
  const label = tabBarLabel ?? title ?? name;
  return typeof label === 'string' ? label : '';
}

/** Lists scroll to their top when the tab that shows them is pressed once more. */
export function openTab(navigation: MaterialTopTabBarProps['navigation'], { key, name }: TabRoute) {
  navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
  navigation.navigate(name);
}
