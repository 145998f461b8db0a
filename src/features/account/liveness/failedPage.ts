import type { ParamValue } from '@/core/navigation/routeParams';

/** The page that tells why a face check has failed, as far as somebody knows. */
export const getFailedPage = (path: string, failReason: ParamValue): string =>
  failReason ? `${path}?failReason=${encodeURIComponent(String(failReason))}` : path;
