import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { useUrl } from '@/core/config/useUrl';
import { deviceLinking } from '@/platform/linking';
import { Text } from '@/ui/components/Text';
import { Touchable } from '@/ui/components/Touchable';
import { BdsmBannerImage } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';

/** Leads to a test on the web. */
export function CommunityBdsmBanner() {
  const { t } = useTranslation();
  const { external } = useUrl();
  return (
    <Touchable
      role="link"
      label={t('BDSM 성향 테스트 해보기.t')}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      onPress={() => deviceLinking.openUrl(external.bdsmTest)}
    >
      <View style={styles.texts}>
        <Text size={12} lineHeight={16} color="black-op-60" numberOfLines={1}>
          {t('나만의 BDSM 취향 리포트.t')}
        </Text>
        <Text weight="bold" numberOfLines={1}>
          {t('BDSM 성향 테스트 해보기.t')}
        </Text>
      </View>
      <BdsmBannerImage width={72} height={50} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 68,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: MirvoColor.MirvoPurpleOp07,
  },
  pressed: { opacity: 0.6 },
  texts: { flex: 1, gap: 2 },
});
