import { useContext } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import { photoLibrary } from '@/platform/photo-library';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { Typography } from '@/ui/components/Typography';
import { useOpenSettings } from '@/ui/hooks/useOpenSettings';

import { PhotoAccessContext } from './PhotoAccessContext';

/** In place of the photos that the user has refused. */
export function PermissionFallback({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const openSettings = useOpenSettings();
  const refresh = useContext(PhotoAccessContext);

  const handlePress = async () => {
    await (photoLibrary.askAgain ?? openSettings)();
    await refresh();
  };

  return (
    <View style={[styles.column, containerStyle]}>
      <Typography variant="bigBody3M" color="black-op-40" align="center">
        {t('사진 등록을 위해 접근을 허용해주세요.t')}
      </Typography>
      <MirvoButton style={styles.button} onPress={handlePress}>
        {t('접근 허용.t')}
      </MirvoButton>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 16 },
  button: { width: 146 },
});
