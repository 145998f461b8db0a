import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Typography } from '@/ui/components/Typography';
import { Illustration } from '@/ui/illustrations';

type ExploreTagDetailEmptyViewProps = {
  title: string;
  description: string;
  renderTopArea?: () => ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** Nobody has the tag. It scrolls only where the screen is too low for it. */
export const ExploreTagDetailEmptyView = ({
  title,
  description,
  renderTopArea,
  containerStyle,
  contentContainerStyle,
}: ExploreTagDetailEmptyViewProps) => (
  <ScrollView bounces={false} contentContainerStyle={[styles.screen, containerStyle]}>
    {renderTopArea?.()}
    <View style={[styles.content, contentContainerStyle]}>
      <Typography variant="bigBody1B" align="center">
        {title}
      </Typography>
      <Typography variant="body3M" color="black-op-40" align="center" style={styles.description}>
        {description}
      </Typography>
      <Illustration type="SurprisedLesserPanda" width={135} height={170} />
    </View>
  </ScrollView>
);

const styles = StyleSheet.create({
  screen: { flexGrow: 1 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    pointerEvents: 'none',
  },
  description: { marginTop: 4, marginBottom: 20 },
});
