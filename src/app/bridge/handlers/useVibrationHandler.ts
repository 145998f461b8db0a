import { haptic, vibration } from '@/ui/haptics';

import type { BridgeHandlers } from '../types';

const handlers = {
  VIBRATION_VIBRATE: ({ data }) => vibration.vibrate(data.pattern, data.repeat),
  VIBRATION_CANCEL: () => vibration.cancel(),
  VIBRATION_HAPTIC: ({ data }) => haptic(data.type),
} satisfies Partial<BridgeHandlers>;

export const useVibrationHandler = () => handlers;
