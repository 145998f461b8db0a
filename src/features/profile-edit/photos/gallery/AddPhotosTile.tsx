import { StyleSheet, useWindowDimensions } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { getTileSize } from './Photo';

/** The way to the photos that the app doesn't see yet. */
export function AddPhotosTile({
  numColumns,
  onPress,
}: {
  numColumns: number;
  onPress: () => void;
}) {
  const { t } = useTranslation();
  const size = getTileSize(useWindowDimensions().width, numColumns);
  return (
    <Touchable
      label={t('사진 추가.t')}
      style={({ pressed }) => [
        styles.tile,
        { width: size, height: size },
        pressed && styles.pressed,
      ]}
      onPress={onPress}
    >
      <Icon name="PlusOutlined" color={MirvoColor.Gray600} />
      <Typography variant="caption2R" color="gray-600" align="center">
        {t('사진 추가.t')}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    backgroundColor: MirvoColor.Gray200,
  },
  pressed: { opacity: 0.6 },
});
