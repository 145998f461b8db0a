import { StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { Size } from '@/ui/tokens/sizes';

/** Closes the list of albums again. */
export function AlbumTopNavigation({ title, onPress }: { title: string; onPress: () => void }) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  return (
    <Touchable
      label={`${title}, ${t('닫기.t')}`}
      style={[styles.row, { marginTop: top }]}
      onPress={onPress}
    >
      <Typography variant="bigBody1B" numberOfLines={1} style={styles.text}>
        {title}
      </Typography>
      <Icon name="IcAngleRegularDown16" size={16} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    height: Size.Navigation.HeaderHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 16,
  },
  text: { flexShrink: 1 },
});
