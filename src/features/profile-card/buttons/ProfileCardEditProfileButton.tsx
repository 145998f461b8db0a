import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { MirvoButton } from '@/ui/components/MirvoButton';
import { MirvoColor } from '@/ui/tokens/colors';

import { BottomBar, type BottomBarProps } from './BottomBar';

type ProfileCardEditProfileButtonProps = Pick<BottomBarProps, 'onLayout'> & { onPress: () => void };

export function ProfileCardEditProfileButton({
  onPress,
  onLayout,
}: ProfileCardEditProfileButtonProps) {
  const { t } = useTranslation();
  return (
    <BottomBar onLayout={onLayout}>
      <MirvoButton type="custom" size="large" style={styles.button} onPress={onPress}>
        {t('프로필 수정.t')}
      </MirvoButton>
    </BottomBar>
  );
}

const styles = StyleSheet.create({
  // The sections that pass below it are just as grey.
  button: {
    backgroundColor: MirvoColor.Gray200,
    boxShadow: `0px 2px 8px ${MirvoColor.BlackOp20}`,
  },
});
