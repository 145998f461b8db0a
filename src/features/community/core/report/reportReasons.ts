import { getErrorDescription, getErrorType } from '@/core/api';
import type { TextKey } from '@/core/i18n';

export type CommunityReportReason =
  | 'inappropriate_content'
  | 'personal_info'
  | 'sexual_illegal_image'
  | 'sexual_illegal_image_of_children'
  | 'flooding'
  | 'custom';

type FixedReason = Exclude<CommunityReportReason, 'custom'>;

export const fixedReasons: { reason: FixedReason; title: TextKey }[] = [
  { reason: 'inappropriate_content', title: '욕설, 비방, 부적절한 내용 및 사진.t' },
  { reason: 'personal_info', title: 'SNS ID 및 연락처, 개인신상 정보 기재.t' },
  { reason: 'sexual_illegal_image', title: '성적 불법 촬영물.t' },
  { reason: 'sexual_illegal_image_of_children', title: '아동 및 청소년 성착취물.t' },
  { reason: 'flooding', title: '도배.t' },
];

export type ChosenReason =
  | { reason: FixedReason; title: string }
  | { reason: 'custom'; title: string; customReason: string };

/** Another try would end the same way. */
export const isFinalReportFailure = (error: unknown): boolean =>
  ['not_found_error', 'bad_request_error'].includes(getErrorType(error) ?? '');

/** The server tells its refusals of one type apart in words only. */
export function explainReportFailure(error: unknown): TextKey {
  const type = getErrorType(error);
  const description = getErrorDescription(error) ?? '';
  if (type === 'not_found_error') return '신고 대상을 찾을 수 없어요.t';
  if (type === 'bad_request_error') {
    if (description.includes('Already reported this content')) return '이미 신고가 접수되었어요.t';
    if (description.includes('Cannot report own content')) {
      return '본인 콘텐츠는 신고할 수 없어요.t';
    }
  }
  return '잠시 후 다시 시도해주세요.t';
}
