import { useMemo } from 'react';

import { parsePayload } from './routeParams';
import { useParams } from './useParams';

/** The record that the previous screen wrapped with `wrapPayload`; fails when there is none. */
export function usePayloadParams<Payload>(): Payload {
  const { payload } = useParams();
  return useMemo(() => parsePayload(payload) as Payload, [payload]);
}
