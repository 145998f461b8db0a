import { createLatePart } from '@/core/latePart';

import type { InternalNotificationBanner } from './InternalNotificationBanner';

export const lateBanner = createLatePart<typeof InternalNotificationBanner>('in-app banner');
