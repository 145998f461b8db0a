/** For a control at which the Tab key doesn't stop. */
export const skippedByTab: { tabIndex?: -1 } = { tabIndex: -1 };
