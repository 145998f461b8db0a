import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/iconTable';
import { MirvoColor } from '@/ui/tokens/colors';

import type { FloatingButtonState } from '../origin/getProfileCardFloatingButtonState';
import { BottomBar, type BottomBarProps } from './BottomBar';

type ProfileCardFloatingButtonProps = FloatingButtonState &
  Pick<BottomBarProps, 'onLayout'> & {
    onPressAcceptLike: () => void;
    onPressSendLike: () => void;
    onPressSendSpecialLike: () => void;
  };

const HEIGHT = 56;

type PillButtonProps = {
  label: string;
  disabled?: boolean;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
};

const PillButton = ({ style, children, ...touchableProps }: PillButtonProps) => (
  <Touchable {...touchableProps} style={[styles.button, style]}>
    {({ pressed }) => (
      <>
        {children}
        {pressed && <View style={[StyleSheet.absoluteFill, styles.pressed]} />}
      </>
    )}
  </Touchable>
);

const WhiteIcon = ({ name }: { name: IconName }) => (
  <Icon name={name} size={24} color={MirvoColor.PureWhite} />
);

const Label = ({ children }: { children: string }) => (
  <Typography variant="buttonSb" color="white" numberOfLines={1} style={styles.label}>
    {children}
  </Typography>
);

/** What the viewer can do about the person, always at hand over the card's lower edge. */
export function ProfileCardFloatingButton({
  showAcceptButton,
  showSendLikeButton,
  showSpecialLikeButton,
  hasSentSpecialLike,
  onPressAcceptLike,
  onPressSendLike,
  onPressSendSpecialLike,
  onLayout,
}: ProfileCardFloatingButtonProps) {
  const { t } = useTranslation();
  const sparkText = hasSentSpecialLike ? t('스파크 보냄.t') : t('스파크.t');
  const hasButtons = showAcceptButton || showSendLikeButton || showSpecialLikeButton;
  return (
    <BottomBar onLayout={onLayout}>
      {!hasButtons && <View style={styles.space} />}
      {hasButtons && (
        <View style={styles.pill}>
          {showAcceptButton && (
            <PillButton label={t('수락하기.t')} onPress={onPressAcceptLike} style={styles.wide}>
              <WhiteIcon name="AddFriend" />
              <Label>{t('수락하기.t')}</Label>
            </PillButton>
          )}
          {showSendLikeButton && (
            <PillButton label={t('친구 신청.t')} onPress={onPressSendLike} style={styles.wide}>
              <WhiteIcon name="AddFriend" />
              <Label>{t('친구 신청.t')}</Label>
            </PillButton>
          )}
          {showSpecialLikeButton && (
            <PillButton
              label={sparkText}
              disabled={hasSentSpecialLike}
              onPress={onPressSendSpecialLike}
              style={[
                showSendLikeButton ? styles.narrowSpark : [styles.wide, styles.wideSpark],
                hasSentSpecialLike && styles.sentSpark,
              ]}
            >
              {!hasSentSpecialLike && <WhiteIcon name="SparkFilled" />}
              {!showSendLikeButton && <Label>{sparkText}</Label>}
            </PillButton>
          )}
        </View>
      )}
    </BottomBar>
  );
}

const styles = StyleSheet.create({
  space: { height: HEIGHT },
  pill: {
    flexDirection: 'row',
    borderRadius: 100,
    overflow: 'hidden',
    backgroundColor: MirvoColor.MirvoPurple,
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: HEIGHT,
  },
  wide: { flex: 1 },
  wideSpark: { gap: 4 },
  narrowSpark: {
    paddingLeft: 16,
    paddingRight: 20,
    borderLeftWidth: 1.5,
    borderLeftColor: MirvoColor.BlackOp20,
  },
  sentSpark: { backgroundColor: MirvoColor.Gray300 },
  label: { flexShrink: 1 },
  pressed: { backgroundColor: MirvoColor.BlackOp10, pointerEvents: 'none' },
});
