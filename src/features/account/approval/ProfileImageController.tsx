import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/ui/components/Touchable';
import { haptic } from '@/ui/haptics';

export type PhotoSide = 'left' | 'right';

type ProfileImageControllerProps = { onPressHaptic: (side: PhotoSide) => void };

/** Lies over a photo: a tap on either half is answered with a tick. */
export function ProfileImageController({ onPressHaptic }: ProfileImageControllerProps) {
  const { t } = useTranslation();
  const press = (side: PhotoSide) => () => {
    onPressHaptic(side);
    haptic();
  };
  return (
    <View style={[StyleSheet.absoluteFill, styles.row]}>
      <Touchable label={t('이전 사진.t')} style={styles.half} onPress={press('left')} />
      <Touchable label={t('다음 사진.t')} style={styles.half} onPress={press('right')} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, half: { flex: 1 } });
