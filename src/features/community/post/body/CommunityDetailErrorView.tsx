import { useTranslation } from 'react-i18next';

import { getErrorType } from '@/core/api';
import { StatusView } from '@/ui/components/StatusView';
import { GraySurprisedFaceLesserPandaIcon } from '@/ui/icons';

type CommunityDetailErrorViewProps = {
  error: unknown;
  isRetrying?: boolean;
  onRetry?: () => void;
  onOpenPersonalityTest?: () => void;
};

/** Why there is no post to see, and the way out. */
export function CommunityDetailErrorView({
  error,
  isRetrying,
  onRetry,
  onOpenPersonalityTest,
}: CommunityDetailErrorViewProps) {
  const { t } = useTranslation();
  const describe = () => {
    switch (getErrorType(error)) {
      case 'not_found_error':
        return { text: t('삭제된 게시글입니다.t') };
      case 'not_authorized_error':
        return {
          text: t('성향 테스트를 완료해야\n접근할 수 있어요.t'),
          button: { label: t('하러 가기.t'), onPress: onOpenPersonalityTest },
        };
      default:
        return {
          text: t('잠시 후 다시 시도해주세요.t'),
          button: { label: t('다시 시도.t'), onPress: onRetry, isLoading: isRetrying },
        };
    }
  };
  const { text, button } = describe();
  return (
    <StatusView gap={28} bottomOffset={3}>
      <StatusView.Icon icon={<GraySurprisedFaceLesserPandaIcon width={100} height={100} />} />
      <StatusView.Description text={text} />
      {button && <StatusView.Button {...button} />}
    </StatusView>
  );
}
