import type { ReactNode } from 'react';

import { useCountry } from '@/core/market';

/** Draws what the current market has, which may be nothing. */
export const CountryVariant = (variants: { KR?: ReactNode; JP?: ReactNode }) =>
  useCountry().selectByCountry(variants, null);
