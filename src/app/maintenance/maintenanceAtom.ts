import { createVolatileAtom } from '@/core/session';

type Maintenance = { isActive: boolean; duration?: string };

export const systemAtoms = {
  maintenance: createVolatileAtom<Maintenance>({ isActive: false }),
};
