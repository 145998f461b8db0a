import { useTranslation } from 'react-i18next';

import { Text } from '@/ui/components/Text';

export function CommunityReportFooter() {
  const { t } = useTranslation();
  return (
    <Text
      size={13}
      lineHeight={18}
      weight="medium"
      color="black-op-40"
      align="center"
      style={{ paddingHorizontal: 16, paddingBottom: 16 }}
    >
      {t('신고 처리를 위해 필요시 회원님의 활동 내역이 조회될 수 있습니다.t')}
    </Text>
  );
}
