import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { DotBadge } from '@/ui/components/DotBadge';
import { NumberBadge } from '@/ui/components/NumberBadge';
import { Touchable } from '@/ui/components/Touchable';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/iconTable';
import { MirvoColor } from '@/ui/tokens/colors';
import { Size } from '@/ui/tokens/sizes';

type ItemPress = { screenName: string; routeKey: string };

type ItemProps = {
  screenName: string;
  routeKey: string;
  label: string;
  isFocused: boolean;
  badgeType: 'dot' | 'number';
  badgeCount?: number;
  onPress: (item: ItemPress) => void;
};

function TabBarItem({
  screenName,
  routeKey,
  label,
  isFocused,
  badgeType,
  badgeCount = 0,
  onPress,
  children,
}: ItemProps & { children: ReactNode }) {
  const { t } = useTranslation();
  const news = badgeType === 'number' ? badgeCount : t('새 소식.t');
  return (
    <Touchable
      role="tab"
      label={badgeCount > 0 ? `${label} ${news}` : label}
      aria-selected={isFocused}
      style={styles.item}
      onPress={() => onPress({ screenName, routeKey })}
    >
      <View>
        {children}
        {badgeCount > 0 && badgeType === 'dot' && <DotBadge style={styles.dot} />}
        {badgeCount > 0 && badgeType === 'number' && (
          <NumberBadge count={badgeCount} style={styles.number} />
        )}
      </View>
    </Touchable>
  );
}

type IconItemProps = ItemProps & { activeIcon: IconName; inactiveIcon: IconName };

export const MainBottomTabBarItem = ({ activeIcon, inactiveIcon, ...item }: IconItemProps) => (
  <TabBarItem {...item}>
    <Icon name={item.isFocused ? activeIcon : inactiveIcon} size={iconSize} />
  </TabBarItem>
);

type ImageItemProps = ItemProps & {
  sourceImage?: string;
  DefaultIcon: ReactNode;
};

export const MainBottomTabBarImageItem = ({
  sourceImage,
  DefaultIcon,
  ...item
}: ImageItemProps) => (
  <TabBarItem {...item}>
    <View style={styles.photoFrame}>
      {DefaultIcon}
      {sourceImage !== undefined && (
        <Image aria-hidden source={sourceImage} style={StyleSheet.absoluteFill} />
      )}
      {item.isFocused && <View style={styles.ring} />}
    </View>
  </TabBarItem>
);

const iconSize = 24;

const styles = StyleSheet.create({
  item: {
    flex: 1,
    height: Size.Navigation.MainBottomTabHeight,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { position: 'absolute', top: 0, right: -2 },
  number: { position: 'absolute', top: -6 },
  photoFrame: {
    width: iconSize,
    height: iconSize,
    borderRadius: iconSize / 2,
    overflow: 'hidden',
  },
  ring: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderColor: MirvoColor.Black,
    borderRadius: iconSize / 2,
  },
});
