import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { TextKey } from '@/core/i18n';

import { PolicyNotes } from '../PolicyNotes';

const sheetNotes: TextKey[] = [
  '결제일로부터 1개월 마다 자동 갱신 및 결제됩니다.t',
  '받은 관심내 프로필 보기만 해당됩니다.t',
  '이용 기간 만료 전 24시간 내로 구독 해지를 하지 않는 경우, 앱 탈퇴 및 제거와 관계없이 자동 결제됩니다.t',
  '청약 철회는 결제일로부터 7일 이내 미사용한 경우에만 환불이 가능합니다.t',
];

const pageNotes: TextKey[] = [
  '갱신일은 이 페이지에서 확인할 수 있습니다.t',
  '결제일로부터 1개월 마다 자동 갱신 및 결제됩니다.t',
  '구독 해지 후에도 다음 결제일 이전까지는 혜택이 유지됩니다.t',
  '받은 관심내 프로필 보기만 해당됩니다.t',
  '이용 기간 만료 전 24시간 내로 구독 해지를 하지 않는 경우, 앱 탈퇴 및 제거와 관계없이 자동 결제됩니다.t',
  '지불 방법에 대한 자세한 내용은 특정상거래법에 따른 표시 및 os스토어를 참고하세요.t',
  '청약 철회는 결제일로부터 7일 이내 미사용한 경우에만 환불이 가능합니다.t',
];

/** What a subscriber has to know, and where to ask. */
export function SubscriptionPolicySection({ isBottomSheet = false }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  return (
    <PolicyNotes
      title={t('주의사항.t')}
      notes={(isBottomSheet ? sheetNotes : pageNotes).map((note) => t(note))}
      paddingBottom={isBottomSheet ? 40 : bottom + 8}
    />
  );
}
