import type { TextKey } from '@/core/i18n';

export type ReportReason = {
  /** The server's word for the reason. */
  context: string;
  title: TextKey;
  subtitle?: TextKey;
};

export type CustomReportReason = { context: 'custom'; customReason: string };

export const reportReasons: ReportReason[] = [
  { context: 'nudity', title: '불쾌한 노출.t', subtitle: '상반신, 하반신 과도한 노출.t' },
  {
    context: 'discomfort_chat',
    title: '불쾌한 대화.t',
    subtitle: '욕설, 비난, 모욕, 성희롱, 차별.t',
  },
  { context: 'gender_miss_match', title: '성별 불일치.t', subtitle: '잘못된 프로필 성별.t' },
  {
    context: 'improper_profile',
    title: '부적절한 프로필 정보.t',
    subtitle: '잘못된 프로필 정보, SNS 입력.t',
  },
  { context: 'spam', title: '허위 프로필, 스팸.t' },
];
