import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { TouchableOrView } from '@/ui/components/TouchableOrView';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

type ProfileEditTitleItemProps = {
  children: string;
  LeftIcon?: ReactNode;
  hasRightArrow?: boolean;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

export const ProfileEditTitleItem = ({
  children,
  LeftIcon,
  hasRightArrow = false,
  onPress,
  containerStyle,
}: ProfileEditTitleItemProps) => (
  <TouchableOrView label={children} onPress={onPress} style={[styles.row, containerStyle]}>
    {LeftIcon}
    <Typography variant="bigBody3M" style={styles.title}>
      {children}
    </Typography>
    {hasRightArrow && <Icon name="RightThinOutlined" size={20} color={MirvoColor.BlackOp40} />}
  </TouchableOrView>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 44,
    paddingHorizontal: 16,
  },
  title: { flex: 1 },
});
