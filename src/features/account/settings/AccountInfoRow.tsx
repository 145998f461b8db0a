import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';

type AccountInfoRowProps = {
  title: string;
  content?: string | number;
  contentIcon?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  onTitlePress?: () => void;
  onTitleLongPress?: () => void;
  onContentPress?: () => void;
};

/** One fact of the account, or something to do with it; title and content are pressed apart. */
export function AccountInfoRow({
  title,
  content,
  contentIcon,
  containerStyle,
  onTitlePress,
  onTitleLongPress,
  onContentPress,
}: AccountInfoRowProps) {
  const hasContent = content !== undefined || contentIcon !== undefined;
  return (
    <View style={[styles.row, containerStyle]}>
      <Touchable
        label={title}
        // Who can't see it needn't hear of a button that does nothing on an ordinary press.
        role={onTitlePress ? 'button' : 'none'}
        tabIndex={onTitlePress ? 0 : -1}
        disabled={!onTitlePress && !onTitleLongPress}
        style={[styles.title, hasContent && styles.column]}
        onPress={onTitlePress}
        onLongPress={onTitleLongPress}
      >
        <Typography variant="bigBody3M">{title}</Typography>
      </Touchable>
      {hasContent && (
        <Touchable
          label={`${title} ${content ?? ''}`}
          role={onContentPress ? 'button' : 'none'}
          disabled={!onContentPress}
          style={styles.content}
          onPress={onContentPress}
        >
          <Typography variant="bigBody3M" color="black-op-40" style={styles.value}>
            {content}
          </Typography>
          {contentIcon}
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 16 },
  title: { paddingVertical: 10 },
  column: { width: 132 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 10 },
  value: { flexShrink: 1 },
});
