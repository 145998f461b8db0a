import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { CardActionButton } from '@/people/cards/CardActionButton';
import { FULL_USER_CARD_ACTION_BUTTON } from '@/people/cards/personCardSizes';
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
            <CardActionButton
              label={t('수락하기.t')}
              onPress={onPressAcceptLike}
              style={styles.wide}
            >
              <WhiteIcon name="AddFriend" />
              <Label>{t('수락하기.t')}</Label>
            </CardActionButton>
          )}
          {showSendLikeButton && (
            <CardActionButton
              label={t('친구 신청.t')}
              onPress={onPressSendLike}
              style={styles.wide}
            >
              <WhiteIcon name="AddFriend" />
              <Label>{t('친구 신청.t')}</Label>
            </CardActionButton>
          )}
          {showSpecialLikeButton && (
            <CardActionButton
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
            </CardActionButton>
          )}
        </View>
      )}
    </BottomBar>
  );
}

const styles = StyleSheet.create({
  space: { height: FULL_USER_CARD_ACTION_BUTTON.HEIGHT },
  pill: {
    flexDirection: 'row',
    borderRadius: 100,
    overflow: 'hidden',
    backgroundColor: MirvoColor.MirvoPurple,
  },
  wide: { flex: 1, gap: 8 },
  wideSpark: { gap: 4 },
  narrowSpark: {
    paddingLeft: 16,
    paddingRight: 20,
    borderLeftWidth: 1.5,
    borderLeftColor: MirvoColor.BlackOp20,
  },
  sentSpark: { backgroundColor: MirvoColor.Gray300 },
  label: { flexShrink: 1 },
});
