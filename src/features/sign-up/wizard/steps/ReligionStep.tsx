import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';

import { useCountry } from '@/core/market';
import { QueryView } from '@/ui/components/QueryView';

import { ProfileStep } from '../kit/ProfileStep';
import type { ProfileStepContract } from '../stepContract';
import { useStepEntryEventLog } from '../useStepEntryEventLog';
import { useResourceQuery } from './useResourceQuery';

export function ReligionStep({
  isActive = false,
  value,
  onChange,
  onNext,
}: ProfileStepContract<string | null>) {
  const { t } = useTranslation();
  const { lang } = useCountry();
  const religions = useResourceQuery('religion', lang);
  useStepEntryEventLog('view_signup_religion_page', isActive);

  const leaveWith = (answer: string | null) => {
    onChange(answer);
    onNext();
  };

  return (
    <ProfileStep
      title={t('종교가 있으신가요?.t')}
      bottom={
        <ProfileStep.SkipButton label={t('다음에 입력할게요.t')} onPress={() => leaveWith(null)} />
      }
    >
      <QueryView query={religions}>
        {({ data }) => (
          <ScrollView
            role="radiogroup"
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.options}
          >
            {Object.entries(data.resource).map(([key, label]) => (
              <ProfileStep.OptionButton
                key={key}
                selected={key === value}
                onPress={() => leaveWith(key)}
              >
                {label}
              </ProfileStep.OptionButton>
            ))}
          </ScrollView>
        )}
      </QueryView>
    </ProfileStep>
  );
}

const styles = StyleSheet.create({
  options: { flexGrow: 1, justifyContent: 'center', gap: 8, paddingBottom: 24 },
});
