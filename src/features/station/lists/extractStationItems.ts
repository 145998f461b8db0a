import type { StationEntry } from '@/core/api/records/relation';

import { removeDuplicates } from './stationItem';
import type { StationItem } from './stationItem';
import type { StationListPage } from './useStationInfiniteListQuery';

/** The rows of a full list: everybody once. */
export const extractStationItems =
  (convert: (entry: StationEntry) => StationItem) => (pages: StationListPage[]) =>
    removeDuplicates(pages.flatMap(({ data }) => data.map(convert)));

/** For the lists that are asked for by page number. The first request names none. */
export const getNextPageNumber = ({ meta }: StationListPage, pages: StationListPage[]) =>
  meta?.hasNext ? pages.length + 1 : undefined;
