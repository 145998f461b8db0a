import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MirvoButton } from '@/ui/components/MirvoButton';
import { Typography } from '@/ui/components/Typography';

type QnaTestCoverViewProps = {
  title: string;
  description?: string;
  thumbnail?: () => ReactNode;
  primaryButtonLabel: string;
  secondaryButtonLabel?: string;
  primaryButtonOnPress: () => void;
  secondaryButtonOnPress?: () => void;
};

/** What stands before the questions, and after them. */
export function QnaTestCoverView({
  title,
  description,
  thumbnail,
  primaryButtonLabel,
  secondaryButtonLabel,
  primaryButtonOnPress,
  secondaryButtonOnPress,
}: QnaTestCoverViewProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.cover, { paddingBottom: 16 + bottom }]}>
      <View style={styles.texts}>
        <Typography variant="titleB" role="heading">
          {title}
        </Typography>
        {description ? (
          <Typography variant="bigBody3M" color="black-op-40">
            {description}
          </Typography>
        ) : null}
      </View>
      <View style={styles.picture}>{thumbnail?.()}</View>
      <View style={styles.buttons}>
        <MirvoButton size="large" onPress={primaryButtonOnPress}>
          {primaryButtonLabel}
        </MirvoButton>
        {secondaryButtonLabel && secondaryButtonOnPress ? (
          <MirvoButton type="text" size="large" onPress={secondaryButtonOnPress}>
            {secondaryButtonLabel}
          </MirvoButton>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { flex: 1, justifyContent: 'space-between', padding: 16 },
  texts: { gap: 8 },
  picture: { flexShrink: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  buttons: { gap: 8 },
});
