/** How a sheet ended in which something could be chosen. */
export type PickerOutcome<Value> = { action: 'selected'; value: Value } | { action: 'cancelled' };
