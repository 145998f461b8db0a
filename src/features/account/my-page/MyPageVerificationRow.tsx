import { useTranslation } from 'react-i18next';

import type { IdentityVerificationState } from '@/core/api/records/auth';
import { CountryVariant } from '@/ui/components/CountryVariant';
import { Typography } from '@/ui/components/Typography';

import { MyPageMenuItem } from './MyPageMenuItem';

type MyPageVerificationRowProps = {
  isLivenessVerified: boolean;
  /** Unknown until the server has told it. */
  identityVerificationState?: IdentityVerificationState;
  onClickLiveness: () => void;
  onClickIdentity: () => void;
  onClickProcessing: () => void;
};

/** Leads to the check that the market asks for, until the user has passed it. */
export function MyPageVerificationRow({
  isLivenessVerified,
  identityVerificationState,
  onClickLiveness,
  onClickIdentity,
  onClickProcessing,
}: MyPageVerificationRowProps) {
  const { t } = useTranslation();
  const isProcessing = identityVerificationState === 'processing';
  return (
    <CountryVariant
      KR={
        !isLivenessVerified && (
          <MyPageMenuItem title="페이스 인증" isShowDot onClick={onClickLiveness} />
        )
      }
      JP={
        identityVerificationState !== 'verified' && (
          <MyPageMenuItem
            title={t('본인 인증.t')}
            isShowDot={!isProcessing}
            RightComponent={
              isProcessing && <Typography variant="bigBody3M">{t('확인 중.t')}</Typography>
            }
            onClick={isProcessing ? onClickProcessing : onClickIdentity}
          />
        )
      }
    />
  );
}
