import type { TextKey } from '@/core/i18n';

import type { CommunitySuspension } from './communitySuspension';
import { formatIsoToLocalDatetime } from './formatIsoToLocalDatetime';

type Translate = (key: TextKey) => string;

/** "03월05일 14:30" */
function formatEnd(bannedUntil: string | undefined): string {
  if (!bannedUntil) return '';
  const { date, time } = formatIsoToLocalDatetime(bannedUntil);
  const [, month, day] = date.split('-');
  return `${month}월${day}일 ${time.slice(0, 5)}`;
}

/** What a barred member is told. */
export function describeSuspension(
  suspension: Extract<CommunitySuspension, { isSuspended: true }>,
  t: Translate,
) {
  const { reasonType, bannedUntil, reason } = suspension;
  const isPermanent = reasonType === 'PERMANENT';
  return {
    description: isPermanent
      ? t('회원님의 활동이 여러 차례 신고되어 익명 커뮤니티 운영 정책에 따라 활동이 제한됩니다.t')
      : t(
          '회원님의 활동이 여러 차례 신고되어 익명 커뮤니티 운영 정책에 따라 아래와 같이 활동이 제한됩니다.t',
        ),
    period: isPermanent ? t('영구 정지.t') : `${formatEnd(bannedUntil)} ${t('해제.t')}`,
    reason: reason || '-',
  };
}
