import { StyleSheet } from 'react-native';

import { getErrorType } from '@/core/api';
import { translate } from '@/core/i18n';
import { Typography } from '@/ui/components/Typography';

import { PersonLine } from '../sheets/PersonLine';
import type { Person } from '../sheets/personHeader';
import { reportReasons, type CustomReportReason, type ReportReason } from './reportReasons';
import { useSafetyTools } from './safetyTools';
import type { SafetyTools } from './safetyTools';
import { SelectDetailReasonList } from './SelectDetailReasonList';

type ReportTarget = {
  targetUserId: number;
  targetProfileId: number;
  /** Whom the sheet names. Web pages don't tell. */
  person?: Person;
  /** Names where in the app the report is made. */
  path: string;
};

const repeatedReport = ['already_done_error', 'duplicate_error'];

/** Asks what is wrong with somebody, and reports it. Gives whether the server has taken the report. */
export async function reportPerson(
  { apiClient, sheets, openToast }: SafetyTools,
  { targetUserId, targetProfileId, person, path }: ReportTarget,
): Promise<boolean> {
  /** Whether the sheet may close: with it goes what the user has typed. */
  const report = async (
    reason: ReportReason | CustomReportReason,
    onReported: () => void,
  ): Promise<boolean> => {
    try {
      await apiClient.report.postReport({
        targetUserId,
        targetProfileId,
        path,
        type: 'user',
        reason: reason.context,
        customReason: 'customReason' in reason ? reason.customReason : '',
      });
    } catch (error) {
      const isRepeated = repeatedReport.includes(getErrorType(error) ?? '');
      openToast(
        isRepeated
          ? { type: 'warn', message: translate('이미 신고가 접수되었어요.t') }
          : { type: 'negative', message: translate('일시적인 오류가 발생했어요.t') },
      );
      return isRepeated;
    }
    openToast({ type: 'positive', message: translate('신고가 접수되었어요.t') });
    onReported();
    return true;
  };

  const { action } = await sheets.ask<{ action: 'reported' }>((choose) => {
    const buttonFor = (reason?: ReportReason | CustomReportReason) => ({
      label: translate('신고하기.t'),
      disabled: reason === undefined,
      onPress: async () => (reason ? report(reason, () => choose({ action: 'reported' })) : true),
    });
    return {
      TitleComponent: person && <PersonLine {...person} />,
      title: translate('신고하시겠어요?.t'),
      Body2Component: (
        <SelectDetailReasonList
          data={reportReasons}
          onSelectItem={(reason) => sheets.update({ primaryButton: buttonFor(reason) })}
        />
      ),
      primaryButton: buttonFor(),
      FooterComponent: (
        <Typography variant="caption1M" color="black-op-40" align="center" style={styles.note}>
          {translate('신고 처리를 위해 필요시 회원님의 활동 내역이 조회될 수 있습니다.t')}
        </Typography>
      ),
    };
  });
  return action === 'reported';
}

export function useReportPerson() {
  const tools = useSafetyTools();
  return (target: ReportTarget) => reportPerson(tools, target);
}

const styles = StyleSheet.create({ note: { paddingHorizontal: 16, paddingBottom: 16 } });
