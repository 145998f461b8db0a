import { useTranslation } from 'react-i18next';

import { getErrorType } from '@/core/api';
import { MissingView } from '@/ui/components/MissingView';
import { StatusView } from '@/ui/components/StatusView';
import { GraySurprisedFaceLesserPandaIcon } from '@/ui/icons';

type CommunityDetailErrorViewProps = {
  error: unknown;
  onRetry?: () => void;
  onOpenPersonalityTest?: () => void;
};

/** Why there is no post to see, and the way out. */
export function CommunityDetailErrorView({
  error,
  onRetry,
  onOpenPersonalityTest,
}: CommunityDetailErrorViewProps) {
  const { t } = useTranslation();
  switch (getErrorType(error)) {
    case 'not_found_error':
      return <MissingView description={t('삭제된 게시글입니다.t')} />;
    case 'not_authorized_error':
      return (
        <StatusView gap={28} bottomOffset={3}>
          <StatusView.Icon icon={<GraySurprisedFaceLesserPandaIcon width={100} height={100} />} />
          <StatusView.Description text={t('성향 테스트를 완료해야\n접근할 수 있어요.t')} />
          <StatusView.Button label={t('하러 가기.t')} onPress={onOpenPersonalityTest} />
        </StatusView>
      );
    default:
      return <StatusView.NetworkError onRetry={onRetry} />;
  }
}
