import { createVolatileAtom } from '@/core/session';

export const unreadMessageCountAtom = createVolatileAtom(0);
export const lastUnreadCountUpdateAtom = createVolatileAtom(0);
export const isUnreadCountLoadingAtom = createVolatileAtom(false);
