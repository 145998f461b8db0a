/** The router's path as `ScreenName` writes it. */
export const convertToScreenName = (path: string): string => path.replace(/^\//, '');
