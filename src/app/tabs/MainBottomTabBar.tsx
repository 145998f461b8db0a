import { useIsFocused } from 'expo-router/react-navigation';
import type { BottomTabBarProps } from 'expo-router/js-tabs';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useBadge } from '@/core/badges/useBadge';
import { useMessageRepository } from '@/core/messages/useMessageRepository';
import { useMyProfile } from '@/core/session';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { isMainTab, MAIN_BOTTOM_TABS } from './mainBottomTabs';
import { MutualHighRating } from './MutualHighRating';
import { MainBottomTabBarImageItem, MainBottomTabBarItem } from './TabBarItem';

const PersonPlaceholder = (
  <View style={{ backgroundColor: MirvoColor.Gray400 }}>
    <Icon name="PersonFilled" color={MirvoColor.White} />
  </View>
);

export function MainBottomTabBar({ state, navigation }: BottomTabBarProps) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const { bottomTabBadge, refresh } = useBadge();
  const { refetch: refetchMessage } = useMessageRepository({ enabled: false });
  const { data: myProfile } = useMyProfile();
  const pressedIndex = useRef(state.index);

  const refreshAll = () => {
    void refetchMessage();
    refresh();
  };
  // The focus of the whole group, which it keeps while its tabs change.
  const isGroupFocused = useIsFocused();
  const refreshOnReturn = useEffectEvent(refreshAll);
  useEffect(() => {
    if (isGroupFocused) refreshOnReturn();
  }, [isGroupFocused]);

  const tabs = state.routes.flatMap(({ key, name }) =>
    isMainTab(name) ? [{ key, name, ...MAIN_BOTTOM_TABS[name] }] : [],
  );
  const stationIndex = tabs.findIndex(({ name }) => name === 'station');
  const stationCentre = stationIndex < 0 ? width / 2 : (width * (stationIndex + 0.5)) / tabs.length;

  const openTab = ({ screenName, routeKey }: { screenName: string; routeKey: string }) => {
    navigation.emit({ type: 'tabPress', target: routeKey, canPreventDefault: true });
    navigation.navigate(screenName);
    const index = state.routeNames.indexOf(screenName);
    const isAnotherTab = index !== pressedIndex.current;
    pressedIndex.current = index;
    if (isAnotherTab) refreshAll();
  };

  return (
    <View>
      <View role="tablist" style={[styles.bar, { paddingBottom: bottom }]}>
        {tabs.map(({ key, name, label, badgeName, badgeType, ...tab }) => {
          const item = {
            screenName: name,
            routeKey: key,
            label: t(label),
            isFocused: key === state.routes[state.index]?.key,
            badgeType,
            badgeCount: bottomTabBadge[badgeName],
            onPress: openTab,
          };
          return 'icons' in tab ? (
            <MainBottomTabBarItem
              key={key}
              {...item}
              activeIcon={tab.icons.active}
              inactiveIcon={tab.icons.inactive}
            />
          ) : (
            <MainBottomTabBarImageItem
              key={key}
              {...item}
              sourceImage={myProfile?.data.profile.images[0]?.path}
              DefaultIcon={PersonPlaceholder}
            />
          );
        })}
      </View>
      <MutualHighRating centre={stationCentre} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: 0.5,
    borderTopColor: MirvoColor.BlackOp20,
    backgroundColor: MirvoColor.Gray200,
  },
});
