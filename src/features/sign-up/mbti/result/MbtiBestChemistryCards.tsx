import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { useCountry } from '@/core/market';
import { getMbti } from '@/ui/components/getMbti';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { calculateTopGoodMbtis, findMbtiPartnerDescription } from '../chemistry/chemistry';

const ICON_SIZE = 94;
/** How far the icon stands out of its card. */
const ICON_RISE = 40;

/** The two types that get on best with a type, and why. */
export function MbtiBestChemistryCards({ mbti }: { mbti: string }) {
  const { t } = useTranslation();
  const { lang } = useCountry();
  const partners = calculateTopGoodMbtis(mbti, lang, 2);
  if (partners.length === 0) return null;
  return (
    <View style={styles.block}>
      <Typography variant="titleB" align="center" role="heading">
        {t('나랑 딱 맞는 궁합.t')}
      </Typography>
      <View style={styles.cards}>
        {partners.map((partner) => {
          const description = findMbtiPartnerDescription(mbti, partner, lang);
          return (
            <View key={partner} style={styles.card}>
              <View style={styles.icon}>{getMbti(partner, ICON_SIZE)?.icon?.()}</View>
              <Typography variant="bigBody1B" align="center">
                {partner.toUpperCase()}
              </Typography>
              {description !== '' && (
                <Typography variant="caption1M" color="black-op-40" align="center">
                  {description}
                </Typography>
              )}
            </View>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16 + ICON_RISE, marginTop: 40, paddingHorizontal: 16 },
  cards: { flexDirection: 'row', gap: 8 },
  card: {
    flex: 1,
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingBottom: 20,
    borderRadius: 12,
    backgroundColor: MirvoColor.Gray200,
  },
  icon: { marginTop: -ICON_RISE },
});
