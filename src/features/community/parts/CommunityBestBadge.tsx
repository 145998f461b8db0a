import type { ComponentProps } from 'react';

import { BestBadgeIcon } from '@/ui/icons';

export const CommunityBestBadge = (props: ComponentProps<typeof BestBadgeIcon>) => (
  <BestBadgeIcon {...props} />
);
