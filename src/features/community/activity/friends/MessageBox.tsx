import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { onSeenLayout } from '@/platform/seenLayout';
import { Text } from '@/ui/components/Text';
import { Touchable } from '@/ui/components/Touchable';
import { MirvoColor } from '@/ui/tokens/colors';

const LINE_HEIGHT = 20;
const FOLDED_LINES = 2;

type MessageBoxProps = {
  message: string;
  showUnreadStyle: boolean;
  isExpanded: boolean;
  hasMoreLines: boolean;
  /** Told how many lines the whole message takes. */
  onTextLayout: (lineCount: number) => void;
  onExpandPress: () => void;
};

/** What came with a spark. */
export function MessageBox({
  message,
  showUnreadStyle,
  isExpanded,
  hasMoreLines,
  onTextLayout,
  onExpandPress,
}: MessageBoxProps) {
  const { t } = useTranslation();
  const look = { size: 14, lineHeight: LINE_HEIGHT } as const;
  return (
    <View style={[styles.bubble, showUnreadStyle && styles.unread]}>
      <View>
        <Text {...look} numberOfLines={isExpanded ? undefined : FOLDED_LINES}>
          {message}
        </Text>
        {!isExpanded && (
          // Browsers tell nothing of lines, so the height of a whole copy does.
          <View
            aria-hidden
            style={styles.measure}
            onLayout={onSeenLayout(({ height }) => onTextLayout(Math.round(height / LINE_HEIGHT)))}
          >
            <Text {...look}>{message}</Text>
          </View>
        )}
      </View>
      {hasMoreLines && !isExpanded && (
        <Touchable
          label={t('더보기.t')}
          hitSlop={8}
          onPress={onExpandPress}
          style={({ pressed }) => [styles.more, pressed && styles.pressed]}
        >
          <Text size={13} lineHeight={18} color="black-op-40">
            {t('더보기.t')}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

/** Whether a message of so many lines is cut while it is folded. */
export const isCutMessage = (lineCount: number) => lineCount > FOLDED_LINES;

const styles = StyleSheet.create({
  bubble: {
    marginLeft: 56,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 12,
    borderTopLeftRadius: 2,
    backgroundColor: MirvoColor.Gray200,
  },
  unread: { backgroundColor: MirvoColor.White },
  measure: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  more: { alignSelf: 'flex-end' },
  pressed: { opacity: 0.6 },
});
