import { useTranslation } from 'react-i18next';

import type { ProfileStepContract } from '../stepContract';
import { useStepEntryEventLog } from '../useStepEntryEventLog';
import { OptionalStaticTextStep } from './OptionalStaticTextStep';

export function EducationStep(step: ProfileStepContract<string | undefined, string | null>) {
  const { t } = useTranslation();
  useStepEntryEventLog('view_signup_education_page', step.isActive ?? false);
  return (
    <OptionalStaticTextStep {...step} title={t('학교를 알려주세요.t')} placeholder={t('학교.t')} />
  );
}
