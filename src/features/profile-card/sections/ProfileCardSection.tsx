import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Typography } from '@/ui/components/Typography';

type ProfileCardSectionProps = PropsWithChildren<{
  title: string;
  leftIcon?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  /** Can take away the inset where the content brings its own. */
  bodyStyle?: StyleProp<ViewStyle>;
}>;

/** Every titled part of a profile card. */
export const ProfileCardSection = ({
  title,
  leftIcon,
  containerStyle,
  bodyStyle,
  children,
}: ProfileCardSectionProps) => (
  <View style={[styles.section, containerStyle]}>
    <View style={styles.title}>
      {leftIcon}
      <Typography variant="body2Sb" color="black-op-60" role="heading" style={styles.titleText}>
        {title}
      </Typography>
    </View>
    <View style={[styles.body, bodyStyle]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 12 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 16 },
  titleText: { flexShrink: 1 },
  body: { paddingHorizontal: 16 },
});
