import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Icon } from '@/ui/icons/Icon';
import { Illustration } from '@/ui/illustrations';
import { MirvoColor } from '@/ui/tokens/colors';

import type { ButtonType } from './buttonLook';
import { MirvoButton } from './MirvoButton';
import { Touchable } from './Touchable';
import { Typography } from './Typography';
import { useAnimatedVisibility } from './useAnimatedVisibility';

type NotificationPermissionGuideCardProps = {
  isShow: boolean;
  icon?: ReactNode;
  title: string;
  message: string;
  ctaButtonTitle: string;
  ctaButtonType?: ButtonType;
  onPressCtaButton: () => void;
  /** Shows a close button. Hiding the card is then the caller's part. */
  onClose?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Callers often lose a card's texts together with their reason to show it; it fades out with them. */
function useTextsWhileFading(isShow: boolean, texts: readonly string[]) {
  const [kept, setKept] = useState(texts);
  if (isShow && texts.some((text, index) => text !== kept[index])) setKept(texts);
  return isShow ? texts : kept;
}

/** Asks the user to switch notifications on. */
export function NotificationPermissionGuideCard({
  isShow,
  icon = <Illustration type="NotificationPermissionGuide" width={48} height={48} />,
  ctaButtonType = 'contained',
  onPressCtaButton,
  onClose,
  containerStyle,
  ...texts
}: NotificationPermissionGuideCardProps) {
  const { t } = useTranslation();
  const [title, message, ctaButtonTitle] = useTextsWhileFading(isShow, [
    texts.title,
    texts.message,
    texts.ctaButtonTitle,
  ]);
  const { visible, opacity } = useAnimatedVisibility({ isVisible: isShow });
  if (!visible) return null;

  return (
    <Animated.View
      style={[styles.card, { opacity, pointerEvents: isShow ? 'auto' : 'none' }, containerStyle]}
    >
      <View style={styles.row}>
        {icon}
        <View style={styles.texts}>
          <Typography variant="bigBody1B" style={onClose && styles.besideClose}>
            {title}
          </Typography>
          <Typography variant="body3M" color="black-op-40">
            {message}
          </Typography>
        </View>
      </View>
      <MirvoButton type={ctaButtonType} onPress={onPressCtaButton}>
        {ctaButtonTitle ?? ''}
      </MirvoButton>
      {onClose && (
        <Touchable label={t('닫기.t')} onPress={onClose} hitSlop={10} style={styles.close}>
          <Icon name="CloseOutlined" size={16} color={MirvoColor.Black} />
        </Touchable>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 20, padding: 16, paddingTop: 20, backgroundColor: MirvoColor.Gray200 },
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 4 },
  besideClose: { paddingRight: 16 },
  close: { position: 'absolute', top: 10, right: 6 },
});
