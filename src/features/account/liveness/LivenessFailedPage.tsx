import { useParams } from '@/core/navigation/useParams';
import { useChannelTalkChat } from '@/ui/hooks/useChannelTalkChat';

import { getFailedPage } from './failedPage';
import { LivenessWebPage } from './LivenessWebPage';

/** Says what went wrong; its page may ask for customer support. */
export function LivenessFailedPage({ path }: { path: string }) {
  const { failReason } = useParams();
  const { showMessenger } = useChannelTalkChat();
  return (
    <LivenessWebPage
      path={getFailedPage(path, failReason)}
      onInitializeWebBridge={(bridge) =>
        bridge.subscribe('openHelpCenterInquiry', '', showMessenger)
      }
    />
  );
}
