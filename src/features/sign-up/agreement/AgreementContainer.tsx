import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useUrl } from '@/core/config/useUrl';
import { useCountry } from '@/core/market';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { StackNavigationView } from '@/ui/components/StackNavigationView';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';
import { MirvoColor } from '@/ui/tokens/colors';

import { agreementChecksAtom } from '../state/signupAtoms';
import { usePersistedAtom } from '../state/usePersistedAtom';
import { AgreementTick } from '../wizard/kit/AgreementTick';
import { AgreementLine } from './AgreementLine';
import {
  agreementRows,
  createAgreementBody,
  isEveryRowChecked,
  toggleEveryRow,
} from './agreementRows';
import { usePutInformationAgreementMutation } from './usePutInformationAgreementMutation';
import { useQuitSignUpSheet } from './useQuitSignUpSheet';

export function AgreementContainer({
  onAgreementConfirmed,
}: {
  onAgreementConfirmed?: () => void;
}) {
  const { t } = useTranslation();
  const { country } = useCountry();
  const { external } = useUrl();
  const { value: checks, setValue: setChecks } = usePersistedAtom(agreementChecksAtom);
  const { mutate: putAgreement, isPending } = usePutInformationAgreementMutation();
  const askToQuit = useQuitSignUpSheet();
  useFocusedBackHandler(askToQuit);

  const rows = agreementRows[country];
  const isComplete = isEveryRowChecked(
    rows.filter(({ isRequired }) => isRequired),
    checks,
  );
  const isAllChecked = isEveryRowChecked(rows, checks);

  return (
    <StackNavigationView backButtonType="close" onPressBack={askToQuit}>
      <ScrollView contentContainerStyle={styles.content}>
        <Typography variant="titleB" role="heading" style={styles.title}>
          {t('이용약관에 동의해주세요.t')}
        </Typography>
        {rows.map(({ key, label, subLabel, page, isRequired }) => (
          <AgreementLine
            key={key}
            label={t(label)}
            subLabel={subLabel && t(subLabel)}
            duty={isRequired ? t('필수.t') : t('선택#약관.t')}
            isChecked={checks[key]}
            onToggle={() => setChecks((latest) => ({ ...latest, [key]: !latest[key] }))}
            onOpenDocument={() =>
              safeRouter.navigate({
                pathname: ScreenName.CommonWebViewScreen,
                params: { uri: external[page], showProgress: 'true' },
              })
            }
          />
        ))}
        <Touchable
          label={t('전체 동의.t')}
          role="checkbox"
          aria-checked={isAllChecked}
          style={styles.all}
          onPress={() => setChecks((latest) => toggleEveryRow(rows, latest))}
        >
          <Typography variant="body2Sb" style={styles.allLabel}>
            {t('전체 동의.t')}
          </Typography>
          <AgreementTick checked={isAllChecked} />
        </Touchable>
      </ScrollView>
      <View style={styles.bottom}>
        <MirvoButton
          size="large"
          disabled={!isComplete}
          loadingIndicatorVisible={isPending}
          onPress={() =>
            putAgreement(createAgreementBody(checks, country), { onSuccess: onAgreementConfirmed })
          }
        >
          {t('동의하기.t')}
        </MirvoButton>
      </View>
    </StackNavigationView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 20, paddingTop: 20, paddingBottom: 24 },
  title: { marginBottom: 20 },
  all: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    marginTop: 16,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: MirvoColor.Gray200,
  },
  allLabel: { flex: 1 },
  bottom: { paddingHorizontal: 20, paddingVertical: 12 },
});
