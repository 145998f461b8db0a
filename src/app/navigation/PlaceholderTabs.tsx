import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MaterialTopTabs } from '@/ui/components/MaterialTopTabs';
import type { MaterialTopTabBarProps } from '@/ui/components/MaterialTopTabs';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Size } from '@/ui/tokens/sizes';

function PlainTabBar({ state, navigation }: MaterialTopTabBarProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View role="tablist" style={[styles.bar, { paddingTop: top }]}>
      {state.routes.map(({ key, name }, index) => (
        <Touchable
          key={key}
          role="tab"
          label={name}
          aria-selected={index === state.index}
          style={styles.tab}
          onPress={() => {
            navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
            navigation.navigate(name);
          }}
        >
          <Typography variant="body2Sb" color={index === state.index ? 'black' : 'black-op-40'}>
            {name}
          </Typography>
        </Touchable>
      ))}
    </View>
  );
}

const renderTabBar = (props: MaterialTopTabBarProps) => <PlainTabBar {...props} />;

/** The layout of a folder of side-by-side screens whose feature, with its own bar, isn't built yet. */
const placeholderTabs = (names: readonly string[]) =>
  function PlaceholderTabs() {
    return (
      <MaterialTopTabs tabBar={renderTabBar} screenOptions={{ swipeEnabled: false }}>
        {names.map((name) => (
          <MaterialTopTabs.Screen key={name} name={name} />
        ))}
      </MaterialTopTabs>
    );
  };

export const CommunityTabs = placeholderTabs(['mild', 'spicy']);
export const CommunityActivityTabs = placeholderTabs(['notification', 'friend']);
export const CommunityMyPageTabs = placeholderTabs(['my-posts', 'my-comments', 'liked-posts']);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: {
    height: Size.Navigation.HeaderHeight,
    justifyContent: 'center',
    paddingHorizontal: 16,
  },
});
