import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { safeRouter } from '@/core/navigation/safeRouter';
import { TextButton } from '@/ui/components/TextButton';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';
import { Size } from '@/ui/tokens/sizes';
import { textStyles } from '@/ui/tokens/textStyles';

type GalleryHeaderProps = {
  /** The title. */
  children: string;
  onPress: () => void;
  useCancelButton?: boolean;
  onCompletedPress?: () => void;
  disabledCompletedButton?: boolean;
  isOpen?: boolean;
};

/** Names the album that shows and leads to the others. */
export function GalleryHeader({
  children,
  onPress,
  useCancelButton = false,
  onCompletedPress,
  disabledCompletedButton = false,
  isOpen = false,
}: GalleryHeaderProps) {
  const { t } = useTranslation();
  const doneColor = disabledCompletedButton ? MirvoColor.Gray400 : MirvoColor.MirvoPurple;
  return (
    <View style={styles.row}>
      <Touchable
        label={`${children}, ${t('앨범 바꾸기.t')}`}
        style={styles.title}
        onPress={onPress}
      >
        <Typography variant="bigBody1B" numberOfLines={1} style={styles.text}>
          {children}
        </Typography>
        <Icon name="IcAngleRegularDown16" size={16} style={!isOpen && styles.turned} />
      </Touchable>
      {useCancelButton && (
        <View style={styles.left}>
          <TextButton textStyle={textStyles.bigBody3M} onPress={() => safeRouter.back()}>
            {t('취소.t')}
          </TextButton>
        </View>
      )}
      {onCompletedPress && (
        <View style={styles.right}>
          <TextButton
            disabled={disabledCompletedButton}
            textStyle={[textStyles.bigBody3M, { color: doneColor }]}
            onPress={onCompletedPress}
          >
            {t('완료.t')}
          </TextButton>
        </View>
      )}
    </View>
  );
}

const SIDE_ROOM = 80;

const styles = StyleSheet.create({
  row: { height: Size.Navigation.HeaderHeight, justifyContent: 'center' },
  title: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: SIDE_ROOM,
  },
  text: { flexShrink: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
  left: { position: 'absolute', left: 4 },
  right: { position: 'absolute', right: 4 },
});
