import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { getErrorType } from '@/core/api';
import { Typography } from '@/ui/components/Typography';
import { useTagNotification } from '@/ui/overlays';

import type { OpenSheet } from '../sheetController';
import { reportReasons, type CustomReportReason, type ReportReason } from './reportReasons';
import { SelectDetailReasonList } from './SelectDetailReasonList';
import { useReportRepository } from './useReportRepository';

export type ReportTarget = {
  targetUserId: number;
  targetProfileId: number;
  /** Names where in the app the report is made. */
  path: string;
  /** Runs when the server has taken the report. */
  onSuccess?: () => void | Promise<void>;
  onClose?: () => void;
};

const repeatedReport = ['already_done_error', 'duplicate_error'];

export function useReportBottomSheet() {
  const { t } = useTranslation();
  const { open: openToast } = useTagNotification();
  const { update } = useReportRepository();

  const report = async (
    { targetUserId, targetProfileId, path, onSuccess }: ReportTarget,
    reason: ReportReason | CustomReportReason,
  ) => {
    try {
      await update({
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
          ? { type: 'warn', message: t('이미 신고가 접수되었어요.t') }
          : { type: 'negative', message: 'network error' },
      );
      return;
    }
    openToast({ type: 'positive', message: t('신고가 접수되었어요.t') });
    await onSuccess?.();
  };

  const openReportBottomSheet: OpenSheet<ReportTarget> = (target, host) => {
    const buttonFor = (reason?: ReportReason | CustomReportReason) => ({
      label: t('신고하기.t'),
      disabled: reason === undefined,
      onPress: async () => {
        if (reason) await report(target, reason);
        return true;
      },
    });
    host.open({
      title: t('신고하시겠어요?.t'),
      Body2Component: (
        <SelectDetailReasonList
          data={reportReasons}
          onSelectItem={(reason) => host.update({ primaryButton: buttonFor(reason) })}
        />
      ),
      primaryButton: buttonFor(),
      FooterComponent: (
        <Typography variant="caption1M" color="black-op-40" align="center" style={styles.note}>
          {t('신고 처리를 위해 필요시 회원님의 활동 내역이 조회될 수 있습니다.t')}
        </Typography>
      ),
      onClose: target.onClose,
    });
  };

  return { openReportBottomSheet };
}

const styles = StyleSheet.create({ note: { paddingHorizontal: 16, paddingBottom: 16 } });
