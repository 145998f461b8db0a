import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useBadge } from '@/core/badges/useBadge';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import type { MaterialTopTabBarProps } from '@/ui/components/MaterialTopTabs';
import { getTabLabel, openTab } from '@/ui/components/top-tabs/tabRoutes';
import { Touchable } from '@/ui/components/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { HomeTopTabBarItem } from './HomeTopTabBarItem';
import { HOME_TOP_TAB_BAR_HEIGHT } from './homeTopTabBarHeight';

type BarProps = Pick<MaterialTopTabBarProps, 'state' | 'descriptors' | 'navigation'>;

function HomeTopTabBarComponent({ state, descriptors, navigation }: BarProps) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { enableExploreTagBadge, enableNearbyBadge } = useBadge();
  const badges: Record<string, boolean> = {
    explore: enableExploreTagBadge,
    nearby: enableNearbyBadge,
  };

  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <View role="tablist" style={styles.items}>
        {state.routes.map((route, index) => (
          <HomeTopTabBarItem
            key={route.key}
            index={index}
            label={getTabLabel(descriptors, route)}
            isFocused={index === state.index}
            hasBadge={badges[route.name] ?? false}
            onPress={() => openTab(navigation, route)}
          />
        ))}
      </View>
      <Touchable
        label={t('추천 조건 설정.t')}
        onPress={() => safeRouter.navigate(ScreenName.FavorSettingScreen)}
        style={({ pressed }) => [styles.preference, pressed && styles.pressed]}
      >
        <Icon name="PreferenceOutlined" size={24} />
      </Touchable>
    </View>
  );
}

export const HomeTopTabBar = ({ state, descriptors, navigation }: MaterialTopTabBarProps) => (
  <HomeTopTabBarComponent state={state} descriptors={descriptors} navigation={navigation} />
);

const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 16,
    paddingRight: 8,
    backgroundColor: MirvoColor.White,
  },
  items: { flexDirection: 'row', height: HOME_TOP_TAB_BAR_HEIGHT },
  preference: { padding: 8 },
  pressed: { opacity: 0.2 },
});
