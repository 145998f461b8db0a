import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { Text } from '@/ui/components/Text';
import { Touchable } from '@/ui/components/Touchable';
import { UploadOutlinedIcon } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';

export function CommunityDetailShareButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Touchable
      label={t('공유.t')}
      hitSlop={8}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <UploadOutlinedIcon width={16} color={MirvoColor.BlackOp40} />
      <Text size={13} lineHeight={18} color="black-op-40">
        {t('공유.t')}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 28,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: MirvoColor.Gray300,
    borderRadius: 8,
  },
  pressed: { opacity: 0.6 },
});
