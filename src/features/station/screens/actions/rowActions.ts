import type { StationItem } from '../../lists/stationItem';

/** A short list of a tab or its full form. */
export type EditableList<Name extends string> = {
  removeItemByProfileId: (profileId: number) => () => void;
} & Record<Name, (item: StationItem) => Promise<unknown>>;

/** Runs when the server has done what a row was pressed for. Full lists don't need it. */
export type OnChange = () => unknown;
