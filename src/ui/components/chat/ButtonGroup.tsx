import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

type ButtonGroupProps = {
  children: ReactNode;
  direction?: 'row' | 'column';
  gap?: number;
  /** One to four lengths in the order of style sheets: top, right, bottom, left. */
  padding?: string;
  style?: StyleProp<ViewStyle>;
};

function readPadding(text: string): ViewStyle {
  const [top = 0, right = top, bottom = top, left = right] = text
    .trim()
    .split(/\s+/)
    .map((length) => Number.parseFloat(length) || 0);
  return { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left };
}

/** Buttons that belong together. */
export const ButtonGroup = ({
  children,
  direction = 'row',
  gap = 8,
  padding = '8px 16px',
  style,
}: ButtonGroupProps) => (
  <View style={[styles.group, readPadding(padding), { flexDirection: direction, gap }, style]}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  group: { width: '100%', alignItems: 'stretch', justifyContent: 'center' },
});
