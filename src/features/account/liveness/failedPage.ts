/** The page that tells why a face check has failed, as far as somebody knows. */
export const getFailedPage = (path: string, failReason?: string | number | boolean): string =>
  failReason ? `${path}?failReason=${encodeURIComponent(failReason)}` : path;
