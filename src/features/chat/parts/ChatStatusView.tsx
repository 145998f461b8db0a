import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Typography } from '@/ui/components/Typography';
import { Illustration } from '@/ui/illustrations';

type ChatListStatusProps = {
  text: string;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Stands in the list's place while it has no chats to show. */
export const ChatStatusView = ({ text, containerStyle, children }: ChatListStatusProps) => (
  <View style={[styles.container, containerStyle]}>
    <Illustration type="LesserPandaAndHusky" width={220} height={180} />
    <Typography variant="bigBody3M" color="black-op-40" align="center">
      {text}
    </Typography>
    {children}
  </View>
);

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
});
