import { Fragment, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '@/ui/components/Text';
import { Touchable } from '@/ui/components/Touchable';
import type { OptionalPress } from '@/ui/components/TouchableOrView';

/** A text says by itself what it does when pressed; anything drawn needs a `label` for that. */
export type CommunityPostMetadataItem = { isShrinkable?: boolean } & (
  | { content: string; label?: string; onPress?: () => void }
  | ({ content: ReactElement } & OptionalPress)
);

type MetadataTextProps = { isShrinkable?: boolean; children: string };

export const MetadataText = ({ isShrinkable = false, children }: MetadataTextProps) => (
  <Text
    weight="medium"
    size={13}
    lineHeight={18}
    color="black-op-40"
    numberOfLines={1}
    style={isShrinkable ? styles.shrinking : styles.rigid}
  >
    {children}
  </Text>
);

function MetadataItem({ item }: { item: CommunityPostMetadataItem }) {
  const { content, isShrinkable, label, onPress } = item;
  const isText = typeof content === 'string';
  const drawn: ReactNode = isText ? (
    <MetadataText isShrinkable={isShrinkable}>{content}</MetadataText>
  ) : (
    content
  );
  if (!onPress) return drawn;
  return (
    <Touchable
      label={label ?? (isText ? content : '')}
      hitSlop={PRESS_MARGIN}
      onPress={onPress}
      style={({ pressed }) => [
        isShrinkable ? styles.shrinking : styles.rigid,
        pressed && styles.pressed,
      ]}
    >
      {drawn}
    </Touchable>
  );
}

type CommunityPostMetadataRowProps = {
  items: readonly CommunityPostMetadataItem[];
  /** Facts for which there is no room go on in a next line. */
  isWrapping?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Short facts, with dots between them. */
export const CommunityPostMetadataRow = ({
  items,
  isWrapping = false,
  containerStyle,
}: CommunityPostMetadataRowProps) =>
  isWrapping ? (
    <View style={[styles.window, containerStyle]}>
      <View style={styles.lines}>
        {items.map((item, index) => (
          <View key={index} style={styles.pair}>
            <View style={styles.dot}>
              <MetadataText>·</MetadataText>
            </View>
            <MetadataItem item={item} />
          </View>
        ))}
      </View>
    </View>
  ) : (
    <View style={[styles.row, containerStyle]}>
      {items.map((item, index) => (
        <Fragment key={index}>
          {index > 0 && <MetadataText>·</MetadataText>}
          <MetadataItem item={item} />
        </Fragment>
      ))}
    </View>
  );

/** Of a dot and the gaps beside it. */
const DOT_WIDTH = 12;
/** Presses may miss a text by so much. */
const PRESS_MARGIN = 8;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  // Every fact has its dot before it; the dots at the beginnings of lines lie outside of the window.
  window: { overflow: 'hidden', marginVertical: -PRESS_MARGIN, paddingVertical: PRESS_MARGIN },
  lines: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: -DOT_WIDTH },
  pair: { flexDirection: 'row', alignItems: 'center' },
  dot: { width: DOT_WIDTH, alignItems: 'center' },
  shrinking: { flexShrink: 1 },
  rigid: { flexShrink: 0 },
  pressed: { opacity: 0.6 },
});
