import type { ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

export type Suggestion = {
  icon: ReactElement;
  title: string;
  description: string;
  subDescription?: string;
  onButtonClick: () => void;
};

type MyPageSwiperBannerItemProps = {
  item: Suggestion;
  itemWidth: number;
  style?: StyleProp<ViewStyle>;
};

export const MyPageSwiperBannerItem = ({ item, itemWidth, style }: MyPageSwiperBannerItemProps) => (
  <Touchable
    label={[item.title, item.description, item.subDescription].filter(Boolean).join(', ')}
    onPress={item.onButtonClick}
    style={({ pressed }) => [styles.card, { width: itemWidth }, pressed && styles.pressed, style]}
  >
    <View style={styles.texts}>
      <View style={styles.head}>
        {item.icon}
        <Typography variant="body1B" letterSpacing={-0.25} numberOfLines={1} style={styles.title}>
          {item.title}
        </Typography>
      </View>
      <View style={styles.body}>
        <Typography variant="subButtonSb" color="black-op-60" numberOfLines={2}>
          {item.description}
        </Typography>
        {item.subDescription !== undefined && (
          <Typography variant="caption1M" color="black-op-40" numberOfLines={1}>
            {item.subDescription}
          </Typography>
        )}
      </View>
    </View>
    <Icon name="RightThinOutlined" size={16} color={MirvoColor.BlackOp40} />
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 114,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: MirvoColor.BlackOp05,
    backgroundColor: MirvoColor.Gray100,
  },
  pressed: { opacity: 0.6 },
  texts: { flex: 1, gap: 6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flexShrink: 1 },
  body: { gap: 2, paddingLeft: 24 },
});
