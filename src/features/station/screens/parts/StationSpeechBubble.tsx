import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { useIsTextCut } from '@/ui/hooks/useIsTextCut';
import { MirvoColor } from '@/ui/tokens/colors';

type StationSpeechBubbleProps = { message: string; containerStyle?: StyleProp<ViewStyle> };

const MOST_LINES = 2;

/** What came with a spark. */
export function StationSpeechBubble({ message, containerStyle }: StationSpeechBubbleProps) {
  const { t } = useTranslation();
  const [isExpanded, setIsExpanded] = useState(false);
  const { isCut, onLayoutShown, onLayoutWhole } = useIsTextCut({
    isOpen: isExpanded,
  });
  const toggleLabel = isExpanded ? t('접기.t') : t('더보기#내용.t');
  return (
    <View style={[styles.frame, containerStyle]}>
      <View style={styles.bubble}>
        <Typography numberOfLines={isExpanded ? undefined : MOST_LINES} onLayout={onLayoutShown}>
          {message}
        </Typography>
        {isCut && (
          <Touchable
            label={toggleLabel}
            aria-expanded={isExpanded}
            hitSlop={8}
            onPress={() => setIsExpanded(!isExpanded)}
            style={styles.toggle}
          >
            <Typography color="black-op-40">{toggleLabel}</Typography>
          </Touchable>
        )}
      </View>
      {!isExpanded && (
        <View aria-hidden style={styles.copy}>
          <Typography onLayout={onLayoutWhole}>{message}</Typography>
        </View>
      )}
    </View>
  );
}

const insets: ViewStyle = { paddingVertical: 12, paddingHorizontal: 16 };

const styles = StyleSheet.create({
  frame: { alignItems: 'flex-start', marginBottom: 8, pointerEvents: 'box-none' },
  bubble: {
    ...insets,
    maxWidth: '100%',
    borderRadius: 16,
    borderTopLeftRadius: 2,
    backgroundColor: MirvoColor.Gray200,
    pointerEvents: 'box-none',
  },
  toggle: { alignSelf: 'flex-start' },
  copy: { ...insets, position: 'absolute', width: '100%', opacity: 0, pointerEvents: 'none' },
});
