const LAG_MS = 30 * 24 * 60 * 60 * 1000;

/** The year whose figures the app quotes: those of the last month are not counted yet. */
export const getDataYear = (now = Date.now()): number => new Date(now - LAG_MS).getFullYear();
