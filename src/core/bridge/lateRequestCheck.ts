import { createLatePart } from '@/core/latePart';

import type { checkRequestData } from './requestSchemas';

/** Most users never open a page that asks for anything. */
export const lateRequestCheck = createLatePart<typeof checkRequestData>('check of page requests');
