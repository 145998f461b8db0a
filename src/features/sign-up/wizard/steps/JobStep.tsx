import { useTranslation } from 'react-i18next';

import type { ProfileStepContract } from '../stepContract';
import { useStepEntryEventLog } from '../useStepEntryEventLog';
import { OptionalStaticTextStep } from './OptionalStaticTextStep';

export function JobStep(step: ProfileStepContract<string | undefined, string | null>) {
  const { t } = useTranslation();
  useStepEntryEventLog('view_signup_job_page', step.isActive ?? false);
  return (
    <OptionalStaticTextStep {...step} title={t('직업을 알려주세요.t')} placeholder={t('직업.t')} />
  );
}
