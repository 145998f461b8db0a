import { StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { CommunityLocationIcon } from '@/ui/icons';

type CommunityCreateRegionFieldProps = { displayName?: string; onPress: () => void };

export function CommunityCreateRegionField({
  displayName,
  onPress,
}: CommunityCreateRegionFieldProps) {
  const { t } = useTranslation();
  const text = displayName ?? t('지역을 선택해 주세요.t');
  return (
    <Touchable
      label={text}
      aria-haspopup="dialog"
      style={({ pressed }) => [styles.field, pressed && styles.pressed]}
      onPress={onPress}
    >
      <CommunityLocationIcon width={20} height={20} />
      <Typography
        color={displayName === undefined ? 'black-op-40' : 'black'}
        numberOfLines={1}
        style={styles.text}
      >
        {text}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 52,
    paddingHorizontal: 16,
  },
  pressed: { opacity: 0.6 },
  text: { flex: 1 },
});
