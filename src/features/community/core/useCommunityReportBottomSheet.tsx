import { useTranslation } from 'react-i18next';

import { failureWords } from '@/core/api';
import type { CommunityReport } from '@/core/api/records/community';
import { useUrl } from '@/core/config/useUrl';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { sleep } from '@/core/sleep';
import { useTagNotification } from '@/ui/overlays';
import { useBottomSheet } from '@/ui/sheets';

import { useCommunityReportMutation } from './communityMutations';
import { CommunityReportFooter } from './report/CommunityReportFooter';
import { CommunityReportReasonList } from './report/CommunityReportReasonList';
import {
  explainReportFailure,
  isFinalReportFailure,
  type ChosenReason,
} from './report/reportReasons';

const BEFORE_PAGE_MS = 100;

type CommunityReportTarget = Pick<CommunityReport, 'targetType' | 'targetId'> & {
  /** Runs when the server has taken the report. */
  onSuccess?: () => void;
};

export function useCommunityReportBottomSheet() {
  const { t } = useTranslation();
  const { open, update, close } = useBottomSheet();
  const { open: openToast } = useTagNotification();
  const { external } = useUrl();
  const { mutateAsync: sendReport } = useCommunityReportMutation({ meta: failureWords.byCaller });

  /** Whether the sheet may close. */
  const report = async (target: CommunityReportTarget, chosen: ChosenReason) => {
    const { targetType, targetId, onSuccess } = target;
    const { title: _title, ...reason } = chosen;
    try {
      await sendReport({ targetType, targetId, ...reason });
    } catch (error) {
      openToast({ type: 'warn', message: t(explainReportFailure(error)) });
      // What the user has typed would go with the sheet.
      return isFinalReportFailure(error);
    }
    openToast({ type: 'positive', message: t('신고가 접수되었어요.t') });
    onSuccess?.();
    return true;
  };

  const openLegalPage = async () => {
    close();
    await sleep(BEFORE_PAGE_MS);
    safeRouter.navigate({
      pathname: ScreenName.ExternalWebViewScreen,
      params: { uri: external.illegalFootageReport },
    });
  };

  const openReportBottomSheet = (target: CommunityReportTarget) => {
    const buttonFor = (chosen?: ChosenReason) => ({
      label: t('신고하기.t'),
      disabled: chosen === undefined,
      onPress: async () => (chosen ? report(target, chosen) : true),
    });
    open({
      title: t('신고하시겠어요?.t'),
      description: t('허위 신고 시, 이용 제한 될 수 있습니다.t'),
      Body2Component: (
        <CommunityReportReasonList
          onSelectItem={(chosen) => update({ primaryButton: buttonFor(chosen) })}
          onPressLink={() => void openLegalPage()}
        />
      ),
      primaryButton: buttonFor(),
      FooterComponent: <CommunityReportFooter />,
    });
  };

  return { openReportBottomSheet };
}
