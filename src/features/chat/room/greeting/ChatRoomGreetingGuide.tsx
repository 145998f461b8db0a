import type { PropsWithChildren } from 'react';
import { Trans } from 'react-i18next';

import { useUrl } from '@/core/config/useUrl';
import { deviceLinking } from '@/platform/linking';
import { Typography } from '@/ui/components/Typography';

/** Plain text where the market has no such page. */
function GuideLink({ url, children }: PropsWithChildren<{ url: string }>) {
  if (!url) return children;
  return (
    <Typography
      role="link"
      variant="caption1LinkSb"
      color="black-op-60"
      onPress={() => deviceLinking.openUrl(url)}
    >
      {children}
    </Typography>
  );
}

/** Where to read how long chats are kept, and when their cost comes back. */
export function ChatRoomGreetingGuide() {
  const { chatRetentionGuide, chatRewardGuide } = useUrl().external;
  return (
    <Typography variant="caption1M" color="black-op-40" align="center">
      <Trans
        i18nKey="자세한 <0>대화 관련 정책</0> 및 <1>보상 안내</1>를 확인해 주세요.t"
        components={[
          <GuideLink key="retention" url={chatRetentionGuide} />,
          <GuideLink key="reward" url={chatRewardGuide} />,
        ]}
      />
    </Typography>
  );
}
