import { StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';

import { CustomButton } from '@/ui/components/CustomButton';
import { MirvoColor } from '@/ui/tokens/colors';

export function MyPageProfileEdit({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <CustomButton style={styles.button} onPress={onPress}>
      {t('프로필 수정.t')}
    </CustomButton>
  );
}

const styles = StyleSheet.create({
  button: { marginHorizontal: 16, backgroundColor: MirvoColor.Gray200 },
});
