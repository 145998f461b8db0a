import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { StackNavigationHeader, type StackNavigationHeaderProps } from './StackNavigationHeader';

type StackNavigationViewProps = Pick<
  StackNavigationHeaderProps,
  'title' | 'titleColor' | 'backButtonType' | 'onPressBack' | 'customInsets'
> & {
  showHeaderComponent?: boolean;
  /** A header of one's own; the properties of the usual one then count for nothing. */
  HeaderComponent?: ReactNode;
  HeaderTitleComponent?: ReactNode;
  HeaderLeftComponent?: ReactNode;
  HeaderRightComponent?: ReactNode;
  /** With `position: 'absolute'` the header floats over the content. */
  headerStyle?: StackNavigationHeaderProps['style'];
  headerBackgroundStyle?: StackNavigationHeaderProps['backgroundStyle'];
  children?: ReactNode;
};

/** A screen: its header, and below it the children. */
export function StackNavigationView({
  showHeaderComponent = true,
  HeaderComponent,
  HeaderTitleComponent,
  HeaderLeftComponent,
  HeaderRightComponent,
  headerStyle,
  headerBackgroundStyle,
  children,
  ...headerProps
}: StackNavigationViewProps) {
  const header = HeaderComponent ?? (
    <StackNavigationHeader
      {...headerProps}
      TitleComponent={HeaderTitleComponent}
      LeftComponent={HeaderLeftComponent}
      RightComponent={HeaderRightComponent}
      style={headerStyle}
      backgroundStyle={headerBackgroundStyle}
    />
  );
  return (
    <View style={styles.screen}>
      {showHeaderComponent && header}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
