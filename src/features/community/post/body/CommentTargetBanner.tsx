import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/components/Text';
import { Touchable } from '@/ui/components/Touchable';
import { CloseOutlinedIcon } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';

type CommentTargetBannerProps = { mention: string; onClose: () => void };

/** Whom the comment answers that is being written. */
export function CommentTargetBanner({ mention, onClose }: CommentTargetBannerProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <Text size={13} lineHeight={18} color="mirvo-purple" numberOfLines={1} style={styles.name}>
        {mention}
      </Text>
      <Text size={13} lineHeight={18} color="black-op-40" style={styles.text}>
        {t('에게 답글 남기는 중.t')}
      </Text>
      <Touchable label={t('답글 취소.t')} hitSlop={12} onPress={onClose}>
        <CloseOutlinedIcon width={16} color={MirvoColor.BlackOp40} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingBottom: 8 },
  name: { flexShrink: 1 },
  text: { flex: 1, flexShrink: 0 },
});
