import { createDoubleTapWatch } from './createDoubleTapWatch';

export const isSecondTap = createDoubleTapWatch();
