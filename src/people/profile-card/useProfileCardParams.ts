import { useMemo } from 'react';

import { useParams } from '@/core/navigation/useParams';

import { readProfileCardParams } from './profileCardParams';
import type { ProfileCardParams } from './profileCardParams';

export function useProfileCardParams(): ProfileCardParams {
  const params = useParams();
  return useMemo(() => readProfileCardParams(params), [params]);
}
