import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useUrl } from '@/core/config/useUrl';
import { useCountry } from '@/core/market';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { CountryVariant } from '@/ui/components/CountryVariant';
import { OutlinedButton } from '@/ui/components/OutlinedButton';
import { StackNavigationView } from '@/ui/components/StackNavigationView';
import { Typography } from '@/ui/components/Typography';

import { businessFacts, datingBusinessNumber } from './businessFacts';

function LookupButton() {
  const { external } = useUrl();
  const openLookup = () =>
    safeRouter.navigate({
      pathname: ScreenName.ExternalWebViewScreen,
      params: { uri: external.businessInfo },
    });
  return <OutlinedButton onPress={openLookup}>사업자 정보 확인</OutlinedButton>;
}

const Registration = () => (
  <Typography variant="caption2R" color="black-op-40">
    {`インターネット異性紹介事業届け出済み登録番号 : ${datingBusinessNumber}`}
  </Typography>
);

/** The facts that the company has to publish. */
export function BusinessScreen() {
  const { t } = useTranslation();
  const { selectByCountry } = useCountry();
  const { bottom } = useSafeAreaInsets();
  return (
    <StackNavigationView title={t('사업자 정보.t')}>
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
        <Typography variant="subtitleSb" role="heading">
          {t('주식회사 미르보.t')}
        </Typography>
        {selectByCountry(businessFacts).map(([label, value]) => (
          <View key={label} style={styles.fact}>
            <Typography variant="bigBody3M" color="black-op-40" style={styles.label}>
              {label}
            </Typography>
            <Typography variant="bigBody3M" style={styles.value}>
              {value}
            </Typography>
          </View>
        ))}
        <CountryVariant KR={<LookupButton />} JP={<Registration />} />
      </ScrollView>
    </StackNavigationView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 12 },
  fact: { flexDirection: 'row' },
  label: { width: 96 },
  value: { flex: 1 },
});
