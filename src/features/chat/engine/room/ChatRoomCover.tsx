import { Children, Fragment, isValidElement, type PropsWithChildren, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useChatRoomMessageRead } from './useChatRoomMessageRead';

type CoverSlot = 'avatar' | 'avatarBelow' | 'footer' | 'bottomEdge';

type ChatRoomCoverProps = { slots?: Partial<Record<CoverSlot, () => ReactNode>> };

const membersOf = (drawing: ReactNode): ReactNode[] =>
  isValidElement<PropsWithChildren>(drawing) && drawing.type === Fragment
    ? Children.toArray(drawing.props.children)
    : Children.toArray(drawing);

/** Hides a chat that nobody has opened yet. */
export function ChatRoomCover({ slots = {} }: ChatRoomCoverProps) {
  useChatRoomMessageRead();
  const avatars = membersOf(slots.avatar?.()).flatMap(membersOf);
  return (
    <>
      <View style={styles.cover}>
        <ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          <View style={styles.avatars}>
            {avatars.map((avatar, index) => (
              <View key={index}>{avatar}</View>
            ))}
          </View>
          {slots.avatarBelow?.()}
        </ScrollView>
        <View style={styles.footer}>{slots.footer?.()}</View>
      </View>
      {slots.bottomEdge?.()}
    </>
  );
}

const styles = StyleSheet.create({
  cover: { flex: 1 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 24,
  },
  avatars: { alignItems: 'center', flexShrink: 0, gap: 8 },
  footer: { paddingHorizontal: 16 },
});
