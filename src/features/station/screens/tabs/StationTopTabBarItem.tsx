import { StyleSheet } from 'react-native';

import { TopTabItem, type TopTabItemProps } from '@/ui/components/top-tabs/TopTabItem';

type StationTopTabBarItemProps = Pick<
  TopTabItemProps,
  'index' | 'label' | 'isFocused' | 'position' | 'onPress'
>;

const look = { size: 24, lineHeight: 30, weight: 'bold', letterSpacing: -0.25 } as const;

export const StationTopTabBarItem = (props: StationTopTabBarItemProps) => (
  <TopTabItem {...props} look={look} restColor="gray-400" style={styles.item} />
);

const styles = StyleSheet.create({ item: { flex: 1, paddingHorizontal: 8 } });
