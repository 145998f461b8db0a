/** On Android a `tabIndex` of -1 would take the control from every keyboard and switch, not only from Tab. */
export const skippedByTab: { tabIndex?: -1 } = {};
